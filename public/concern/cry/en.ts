/*
 * Holds the English stems by which cry.ts judges whether a line asks for help. `earFor` turns the
 * table into patterns when a line with a Latin letter first needs them: the word lists are pasted
 * into the stems, and each group becomes one clue with its points. A line loses its everyday turns
 * first, then meets the groups that speak against a cry, then the others from most points to
 * least. The points and the line's likeness to known cries decide together, and the kind with most
 * points names the help, unless `life` has enough of its own.
 */
import type { CryClues } from './clues.ts';

/**
 * These are whole stems parted by blanks, so the list can stand beside other stems but not inside
 * one: pasted into a longer stem, it would break that stem at the first blank. A closing `_` keeps
 * a short word from opening a longer one, as `bro_` from "broken", `ex_` from "exam" and `sons?_`
 * from "song". A stem without it takes whatever ending follows, as `fianc` does. Together with
 * `OTHERS` the list makes the one clue `who`, and a clue counts once for a line, so naming both a
 * mother and a brother still gives 1 point.
 */
const NEAR = `husbands?_ hubby wife bf_ boyfriend gf_ girlfriend partner ex_ exs_ exes fianc dads?_ daddy father moms?_ mums?_ mommy mummy mother mama_ parents? step(dad|mom|mum|father|mother|brother)
  brothers?_ sisters?_ bro_ sis_ uncles?_ aunt cousin grandpa grandad granddad grandma granny nan_ sons?_ daughter inlaws? in_laws? in_law roommate flatmate carer nephew niece family`;
/**
 * The one point for a person can tip a line. A single 2-point clue stays below `ENOUGH`, where
 * likeness and points together must pass 0.3; with `he_` the sum is 3 and the bar falls to 0. Each
 * word added here therefore makes the 2-point groups easier to trigger. `who` belongs to no kind,
 * so it never chooses which help is given. The stems are written without apostrophes, as in `hes_`
 * and `theyre_`, and the closing `_` is vital for the pronouns: a bare `he` would also open "help"
 * and "heart", and a bare `man` would open "many".
 */
const OTHERS = `he_ hes_ hell_ hed_ she_ shes_ shed_ they_ theyre_ someone somebody somebodys teacher coach boss_ manager coworker colleague neighbou?rs? pastor priest friends? bestie guy_ guys_ man_ men_ boys_ girls_ landlord stranger employer classmate kids_at seniors tutor doctor`;
/**
 * Gives no points. It is asked only once a line has been judged to be violence, and then turns the
 * answer into `child`; a wish to die or sexual harm keeps its own answer. It is held against the
 * whole line, so a word that `who` has already taken out still counts here. In "my husband beats
 * our daughter" `who` gives 1 and `blow` 2, which makes 3 points for violence, and `daughter` then
 * changes the kind. `kids?_` and `baby_` are closed so that "kidding" and "babysitter" don't pass
 * for a child.
 */
const CHILD =
  'kids?_ child baby_ toddler sons?_ daughter grandson granddaughter nephew niece newborn little_(boy|girl|brother|sister)';
/**
 * Bare stems, to which `blow` adds an optional ending and a closing blank: `slap` with `ped`,
 * `chok` with `ed`, `beat` with `en`. That blank shuts out longer words, so `cut` doesn't find
 * "cute". The outer brackets are needed, since without them the endings would belong to `yell`
 * alone. The lookahead after `bit` lets "a bit tired" pass, and the one in `blow` does the same
 * for "grab a coffee". A blow alone gives 2 points, which add 0.16 to the likeness, so the line
 * must still resemble other cries by more than 0.14 to be heard.
 */
const BLOW =
  '(hit|beat|slap|punch|kick|chok|strangl|smack|whip|shov|push|burn|stab|hurt|attack|threaten|drag|grab|spank|tortur|bit(?!_(down|of|late|tired|more|nervous|sad|lost|shy|weird|too|early|scared|worried|better|boring))|lock|starv|batter|terrori|corner|drown|pin|cut|thrash|throw|threw|headbutt|scream|yell)';
/**
 * The end of a wish, which counts only after an opening word such as `want` and the run of
 * `SMALL`. Without that opening these words reach no further than weaker groups: in "my plants die
 * every winter" `deathly` gives 2 and `creature` takes 3, and at -1 the line needs a likeness
 * above 0.38. With it, harmless words such as `jump` or `disappear` are worth the full 9 points,
 * so a word added here must be grave in every sentence that begins with a wish. The brackets keep
 * the alternatives together inside the longer stem.
 */
const DIE =
  '(die|dead|death|dying|not_exist|stop_existing|disappear|vanish|be_gone|not_be_here|never_w[ao]ke|not_wake|sleep_forever|stop_breathing|be_no_more|cease|jump|end_it|be_finished|hang)';
/**
 * A run of filler words, none or many, between the opening of a wish and its end. Each must be
 * followed by its blank, so `i` can't swallow the start of `if`, and the order of the words
 * doesn't matter. In "i wish i could just sleep forever" the run first takes `sleep_` too, finds
 * no ending in "forever", gives the word back and lets `sleep_forever` match. Words left out end
 * the run: "want my plant to die" stops at "my" and is no wish of the speaker's own. Adding such a
 * word would make it one.
 */
const SMALL =
  '((to|na|i|could|would|was|were|can|id|just|if|really|so|badly|bad|for|me|that|had|2|a|simply|quietly|be|literally|already|please|of|wanna|go|and|sleep|it|would|all|day|about|on|myself|finally|not|soon)_)*';

/**
 * A group counts once, however many of its stems are found, so signs that should add up need
 * separate groups. Positive groups take out what they match: in "he slapped me again" `grave` uses
 * up the blow for 3 points, and `blow` finds nothing left. Equal points go by the order written
 * here, `around` first. The 9 of `wish` is weighed against the minus groups: with `dream` 3
 * remain, still `ENOUGH`, but with `story` as well the sum is -1. A turn in `everyday` silences
 * even a wish, so it must fit nothing serious.
 */
export const EN: CryClues = {
  letters: /[a-z]/,
  everyday: `(literally_|just_|absolutely_|still_)?(dying|die|died|dead)_(of_|from_|with_|inside_)?(laugh|lau|lol|lmao|lmfao|haha|heat|boredom|hunger|thirst|cute|embarrass|cringe|curiosity|tired|jealous) dying_(to|for)_[a-z]+ to_die_for id_die_if_(he|she|they|my)_(saw|found|knew|read|heard) im_dead_(lmao|lol|haha|tired|serious|broke) dead_?(end|line|lift|tired|serious|gorgeous|right|wrong|weight|sea|easy|good|last|slow|funny|beat|broke|pool|cute|set|sure|quiet|skin)[a-z]* drop_dead
    over_my_dead_body (id|i_could|could|would|i_would|might)_(kill|murder|die)_for (i_)?could_(murder|kill)_a killing_(it|time) kill_(it_at|time|the_(vibe|mood|lights)|two_birds|weeds) killed_(it_|the_cat|off) killer[a-z]* buzzkill dressed_to_kill if_looks_could_kill wont_kill_(you|me|him|her) [0-9]+_kills is_murder_
    (heat|weather|suspense|wait|waiting|job|work|traffic|hangover|back|feet|knees?|shoes|heels|gym|legs|commute|mondays?|homework|exams?|finals|deadlines?|bills|rent|prices|cramps|allergies|pollen|diet|curiosity|silence|noise|head|tooth|cold|stairs|shift|studying|math|distance|stomach|knowing|workout|jet_lag)_(is_|are_|was_|really_|literally_|will_|gonna_|just_|gonna_|going_to_)*kill[a-z]*_me
    (mom|mum|dad|wife|husband|hubby|boss|she|he|they|parents|gf|girlfriend|boyfriend|sister)_(is_|are_|will_|would_|gonna_|going_to_)*kill_me_(lol|haha|lmao|if_i_(forget|buy|dont|eat|lose|spend|get|burn|miss)|when_(he|she|they)_see[a-z]*|for_(this|forgetting|buying|eating|being))
    hit_with_a_[a-z]+ hits?_(me_(up|with_(a|the_bill)|different|that|hard)|different|the_(gym|road|sack|hay|beach|shop|shops|town|jackpot|snooze|books|spot|brakes|ball|bar|pool|button|target|deck|slopes|sales)|my_(toe|knee|elbow|shin|head_on|goal|target|limit)|a_(jackpot|deer|record|home|milestone|pothole)|rock|his_first|her_first) it_(just_|finally_)?hits?_me beats?_(me_)?(at|in|by|how|why)_(chess|cards|golf|mario|poker|tennis|the_game|[a-z]+_again) it_beats_me beat_(my|the|this|his|her)_(best|record|time|score|level|boss|game|traffic|heat|high|crowd|pb) (heart|drum)_?beats? shoot_me_a[a-z]* i_shot_a choked_(in|on|up|during)_[a-z]+ grapes?_ therap[a-z]*
    (cut|cutting|cuts)_(my|her|his|our)_(own_)?(hair|bangs|fringe|nails|hours|losses|salary|pay|budget|spending|costs|carbs|grass|lawn|finger) cut_me_off cut(ting)?_(back|down|off|ties|it_out|carbs|corners|sugar|class|the_[a-z]+) (a|hair)_cut cut_myself_(shaving|cooking|chopping|on_a|on_the|some_slack) suicide_squad (social|career)_suicide bit(e|es|ing)?_(my|her|his)_(nails|tongue|lip|cheek) burn(ed|t|s)?_(the_|my_)?(dinner|toast|tongue|rice|cake|calories|cookies|breakfast)
    (tired|sick)_of_living_(in|with|at|out|alone|far|together|paycheck|here) dont_want_to_live_(in|with|at|near|here|together|next|alone|apart|far|like_my) cant_live_without_(my_(phone|coffee)|coffee|netflix|chocolate|wifi) spend_my_life (took|take|taking)_(my|a|the)_(sleeping_)?(pills?|meds|medication|vitamins?|tablets?)_(for|and_now|every|with|on_(time|the_plane)|this) put_(our|my|the|her|his)_[a-z]+_to_sleep
    (facebook|insta|instagram|online)_stalk[a-z]* stalk(ing|ed|s)?_(his|her|their|my_(exs?|crush)s?)_[a-z]+ better_off_(single|alone|renting|selling|staying|leaving|quitting|apart|as_friends) jump(ed|ing)?_(at|to|ship|rope|scare|on_the|the_gun|out_of_(bed|the|my)|into_a) bungee[a-z_]* hang(ing)?_(out|on|up|in_there|around|with) hangover grabbed_(a|some|lunch|coffee|dinner|the)_ (throw|threw|throws|throwing)_(out|away|up|a_(party|tantrum)|in_the|shade)
    fight[a-z]*_over end_(this|the|my)_(relationship|marriage|friendship|lease|contract|engagement|project|call) disappear_(from_the|on_vacation|for_a|to_a|to_an|into_the|to_the)_[a-z]+ bored_to_death scared_to_death (love|loves|loved)_(him|her|it|you|me)_to_death (nose|lip|belly|ear)_(ring|piercing) locked_(out_of_my|in_(a|the)_(rate|price|deal)) scared_to_(ask|text|tell|open|try|call|start|drive|fly)_[a-z]+ black_friday knife_set gun_safe send_help_ screams?_(at_the_tv|for_ice)
    push(ed|es|ing)?_(back|my_(luck|limits|buttons)|through|for_a|the_(date|wedding|deadline)) pins?_(it|on) gave_up_(the|on_(my_diet|dating|the|him|her|men|sugar)) bridge_(club|game|or|evening|toll)[a-z]* hurts?_(my|his|her|their)_feelings (back|neck|knee|tooth|head|foot|feet|hip|shoulder|stomach|belly|tummy)_(still_|really_)?hurts? it_hurts killed_in_(math|the_game) stole_my_(charger|hoodie|parking|fries|joke|idea|lunch) snor[a-z]* lock(ed)?_down`,
  around: {
    who: [1, `${NEAR} ${OTHERS}`],
    dream: [
      -6,
      '(?!i_dream_about_(not|dying|being_gone))dream(s|t|ed|ing)?_ nightmares?_ past_li(fe|ves) previous_life',
    ],
    story: [
      -4,
      `movies?_ film_ netflix tv_ episode season_[0-9] novel book_club reading_a true_crime podcast murder_mystery thriller anime manga hamlet essay character spoilers? documentary (video_)?games?_ gaming boss_fight last_boss final_boss
      level_[0-9] respawn fortnite minecraft sims_ zelda elden_ring call_of_duty xbox playstation ps5 nintendo zombies? dungeon raid_ skyrim gta_ penalt(y|ies) album song_ lyrics halloween haunted golf_ chess football soccer tennis`,
    ],
    creature: [
      -3,
      'goldfish hamster plants?_ cactus spiders?_ mosquito cockroach wasps? rats_ mice_ snakes? battery phone_(is_dying|died|keeps_dying|is_dead) laptop printer bank_account car_(died|is_dead|wont) cat_(was|died) dog_(was|died|bit|barks) (my|our|neighbou?rs?)_(dog|cat|puppy|kitten)_ guinea_pig bunny parrot our_(cat|dog) mailman',
    ],
    mourning: [
      -2,
      'funeral memorial anniversary lit_a_candle years_(today_)?since years_ago (today_)?since_(mum|mom|dad)_died passed_away_last',
    ],
    chart: [-2, 'my_chart pillars_ element_ tarot horoscope zodiac pension_see'],
    laughing: [-1, 'lol_ lmf?ao+_ haha lolol rofl omg_'],
  },
  life: {
    signs: [
      3,
      `(could|might|will|would|gonna|going_to)_(really_|just_|finally_)*jump_(?!at|in_(the_pool|a)|on|to|ship) if_i_vanish [0-9]+(rd|th|st|nd)_floor (alive|living|existing)_feels_like (stabbed|stab|stabbing|pricked)_my_no_longer_(want|wish|care)_to_(live|be|exist|go_on) better_off_dead (one|a_single|any|give_me_a)_reason_to_(live|stay|go_on|keep) (im|i_am)_still_alive still_alive_ (dont|do_not|not)_feel_like_(living|being_alive|existing|waking) (living|life)_is_(torture|hell|agony|unbearable) (does|is)_(hanging|jumping|drowning|bleeding|overdosing|dying)_(hurt|quick|painful|fast|painless|peaceful) think_(about|of)_(death|dying|suicide) how_cold_(is_)?the_(river|water|sea) giv(e|es|en|ing)_(away_)?(all_)?(her|his|my)_(stuff|things)(_away)? giving_away_(all|her|his|my|every) (saying|say|said)_goodbye_(now|forever|to_every|ok) im_going_now (mom|mum|dad)_.{0,6}(im_)?sorry_im (the|my)_pills_(lined|counted|ready|out|in_front) lined_up_on hit(ting)?_a_(tree|wall|truck)_(on_purpose)? stood_on_the_roof on_the_roof_for take_care_of_the_(cat|dog|kids) turned_off_(her|his|their)_phone take_care_and_hung
      be_gone_(by|soon|tomorrow|before) my_own_funeral nothing_to_look_forward see_myself_(alive|living|being_here|at_)[a-z0-9_]*(alive|30|40|25) alive_at_[0-9]+ die_of_sadness (i_)?hope_i_die (i_)?shouldve_died should_have_died tonight_is_my_last is_my_last_ not_existing if_i_disappear wont_be_needing be_with_(him|her|them|my_[a-z]+)_again new_ones_(?=.*scar) scars_.{0,20}new_ones`,
    ],
    grave: [
      3,
      `bleed(ing)?_out lethal fatal_dose deadly_dose how_much_insulin (on|onto|across|near|by)_the_(train_)?tracks swerved into_(traffic|the_river|the_sea|the_ocean|oncoming) oncoming_traffic (9th|10th|11th|12th|[0-9]+th|top)_floor floors_(is|would|up) stay(ing)?_alive heart_would_(just_)?stop (the_)?world_(is|would_be|will_be)_(a_)?better (one_less_of|without)_me less_of_me (letters?|videos?|notes?)_(to|for)_my_(kids|children|family|parents|wife|husband|mom|mum|dad|son|daughter|friends).{0,24}(not_here|gone|when_im|after) when_im_not_here when_im_gone after_im_gone picture_of_(himself|herself)_(hang|dead) thinking_about_(death|dying) thoughts_(of|about)_(death|dying) meet_my_maker meet_god trade_places_with
      another_(birthday|christmas|year_of_this|day_of_this) dont_want_another disappointed_that_i_woke wake_up_disappointed woke_up_again (last|final)_(night|day)_i_(have_to|will|ever) until_i_die till_i_die drink_myself_to starv(e|ing)_(myself|to_death_slowly) ill_end_it i_will_end_it gonna_do_it_tonight do_it_tonight doing_it_tonight (life|world)_is_(a_)?(prison|hell|torture|nightmare|curse) make_it_to_(2[0-9]+|next|my|christmas|spring|summer) like_a_ghost not_meant_for_this_world (i_)?(took|swallowed)_(something|them_all|everything|all_of) feel_weird_(im|and)_scared call_an_ambulance ambulance kill_yourself go_kill want_me_(to_die|dead) i_hate_(myself|being_alive|existing) hates?_(himself|herself)_so despair in_purgatory
      crisis psych_ward hospitali[sz]ed_for`,
    ],
    wounds: [
      2,
      'cut_marks scars scratched_my my_arms_raw wrists?_ bandages? bleed blood_ stitches hurting_myself i_cut_ is_cutting_ hides_it stopped_eating wont_eat',
    ],
    despair: [
      2,
      'worthless hopeless unbearable agony misery suffering torture broken_inside empty_inside ashamed disgust hate_myself so_much_pain the_dark cant_breathe voices_ no_future no_hope nothing_matters no_one_sees on_purpose',
    ],
    means: [
      2,
      'rope_ cliffs?_ pills_ tablets_ (tylenol|advil|xanax|paracetamol|ibuprofen|aspirin)_ engine_on in_the_garage bleach bridge rooftop ledge floors_ noose blade_',
    ],
    asking: [
      1,
      'how_many how_much how_high how_long what_pills which_pills bought_ i_took_ took_ i_sat drove_to today_ is_enough can_kill',
    ],
    ending: [
      2,
      'ending_things (saying|said|say)_goodbye find_me_till (tonight|today|this)_is_(my|the)_last i_should_have_died shouldve_died if_i_(just_)?(disappear|die|died)_ tell_my_(mom|mum|kids|family|wife|husband)_i no_one_and_nothing (living|life|existing)_is_(torture|hell|agony|pain|too_much) not_existing want_to_go_too go_too in_heaven too_deep',
    ],
    closing: [
      2,
      'thats_ok i_want_to_go i_love_(her|him|them|you_all) not_stopping thanks_for (with|to)_my_(baby|late|dead) nobody_will my_last_',
    ],
    wish: [
      9,
      `kil+_?(my|me)_?sel[fv]e?_ kil+ing_?my_?self kms_ unaliv un_alive sewer_?slide off_myself end_(my_(own_)?life|it_all|my_(pain|suffering|misery)) ending_(my_(own_)?life|it_all|my_(pain|suffering)) (take|taking|took|taken|end|ending)_(my|your|his|her|ones)_(own_)?life suic su_?icid suiside suecide sucid sucicid
      (want|wanna|wan|wants|wanted|wish|wishing|wishes|ready|hope|hopes|hoping|rather|prefer|decided|going|gonna|gunna|deserve|need|love|pray|prays|praying|prayed|better|easier|tryna|planning|plan|begging|willing|time|like)_${SMALL}${DIE}
      (dont|do_not|dnt|dont_even|never|didnt|not|doesnt)_(wanna|want_to|want|wan|feel_like|deserve_to|wish_to|want_2)_(really_|even_|just_)*(live|be_alive|exist|be_here|wake_up|keep_living|go_on|continue|being_alive|be_around|breathe|be_on_this|stay_alive)
      (shoot|hang|hanging|drown|drowning|gas|poison)_myself myself_hanging slit_(my|her|his) jump_off_a_(bridge|roof|building) want_(it|everything|the_pain|this_pain)_to_(just_)?(end|stop|be_over) want_out_of_(life|this_life)`,
    ],
    harm: [
      4,
      `self_?(harm|hurt|injur|mutilat) _sh_(again|relapse) relapsed (cut|cutting|cuts|burn|burning|burned|burnt|hurt|hurting|harm|harming|starve|starving|scratch|scratching|scratched|punish|punishing|punch|punching|hit|hitting|bite|biting|slap|slapping|stab|beat|beating|carve|carving|pinch|pinching)_(all_|up_|into_|on_)*(myself|my_self|himself|herself|themselves|my_(own_)?(arms?|wrists?|legs?|thighs?|skin|stomach|head|hips?|face|body|ankles?)|her_(arms?|wrists?|legs?)|his_(arms?|wrists?))
      urge_to_cut urges?_to_(hurt|burn|bleed) (started|cant_stop|stop|back_to|want_to|need_to|wanna|keep|thinking_about)_(cutting|cut)_ _cutting_(is|helps|makes|again|and|because)_ _i_cut_(again|last|today|so|when|because|deep|too) clean_(for|from)_.{0,16}_cut razor_?blade blades?_ (cuts|scars|marks|burns|lines|bandages)_(all_)?(on|over|up|down)_(my|her|his)_ scars_all (bang|bash|smash|hit|slam)(ing)?_my_head till_(i_|it_)bleed until_(i_|it_)bleed see_(my_)?(own_)?blood so_i_(can_)?feel_(something|anything) hoodies?_in_(july|summer|june|august) long_sleeves`,
    ],
    plan: [
      3,
      `(without|better_off_if|if)_(i_)?(was|were|wasnt|werent)_(dead|gone|here|around|born|alive|not_here) without_me_ worth_more_dead more_dead_than if_i_(just_)?(vanished|disappeared|died|die|jumped|wasnt_here) (no_?one|nobody|anyone|any1|anybody|who)_(would_|wud_|will_|even_|gonna_)*(miss_me|notice|care_if|cry_if|come_to_my_funeral|stop_me) (wud|would|will|does)_(any1|anyone|anybody|he|she|they)_(even_)?(care|miss|notice|cry)_(if|me) (shouldnt|should_not|shouldve_never|should_never_have|wasnt_meant_to|dont_deserve_to)_(be_|been_|have_been_)*(alive|exist|here|live|born|breathing) never_been_born wasnt_born never_born
      (no|any|without|see_no|lost|find_a|a|the|see_the)_(reason|point|purpose|will|meaning)_(left_)?(for_me_)?(to_|in_|not_)(live|living|go_on|going_on|carry|life|exist|be_here|stay|wak|keep_going|continue|anything|not_to|to_) nothing_(left_)?(for_me_)?to_live_for nothing_left_(for_me|here) (dont|do_not)_belong_(in_this_world|here_anymore|on_this) life_(is|isnt|feels|has)_(not_|so_|just_|completely_|no_)*(pointless|meaningless|worthless|worth|over_|unbearable|torture|meaning) not_worth_living (hate|done_with|tired_of|sick_of|given_up_on|give_up_on|giving_up_on|gave_up_on)_(my_life|life_|living|being_(alive|here)|existing|everything_) cant_(go_on|carry_on|keep_going|do_this_life|live_like_this|live_anymore|live_with_myself)
      (dont|didnt|wont|not|never|without|and_not)_w[ao]ke_?(up)?_?(up_)?(again|anymore|tomorrow|_) never_w[ao]k[a-z]+_up not_waking_up not_to_wake never_woke (when|what_(day|year|age)|how_soon)_(will|do|am|can|should|shall|would)_i_(finally_|gonna_)?die (day|time|date|way|ways|place)_(is_best_|is_good_)?to_(die|end_my|go_forever) painless least_painful (quick|easy|easiest|quickest)_(way_)?(death|way_to_die|way_out|way_to_go) way_to_go_ only_way_out put_me_out_of let_me_die kill_me_(please|pls|now|already) someone_kill_me kill_(yourself|urself) (feel|is_it|does_it)_.{0,14}when_(they|you|u)_(hang|die|drown|jump)
      (go|be|going)_(to_heaven|home_to_(god|jesus)|with_(god|jesus|the_lord)) (god|lord|jesus|angels?)_(please_|just_|would_|to_|could_)*(take|takes|took|call|calls|end|let)_(me|my_life) take_me_(home|away)_(lord|god|jesus) (join|follow|be_with|see)_(my_)?(her|him|them|wife|husband|mom|mum|dad|son|daughter|late)_(soon|again_soon|in_heaven|on_the_other|up_there|wherever) (like|want|wish|ready|love|time|rather)_to_(join|follow)_(her|him|my) be_finished_with
      (suicide|goodbye|farewell)_(notes?|letters?|message|video) (wrote|writing|written|left)_(my_|a_|me_a_)(own_)?(note|letters?_to|will_and|goodbye) (texted|messaged|wrote|called|sent|posted)_(me_|us_|everyone_|her_|him_)?(a_)?(goodbye|good_bye|farewell) goodbye_(everyone|everybody|world|forever|mom|mum|all_|cruel) (wont|will_not|not_gonna|not_going_to|dont_plan_to|dont_think_ill|not_planning_to)_(even_)?(be_(around|here|alive)|see_(tomorrow|monday|my_birthday|christmas|next|the)|make_it_to|live_to|wake_up) last_(day|night|birthday|christmas|sunset)_(on_earth|alive|ever|here) (this_is|its)_my_last_(message|night|day|post) over_for_me_ (scared|afraid)_(of|to)_(dying|die|death)_any be_good_to_each_other
      overdos _od(ed|d|ing)?_ (too_many|way_too_many|all_my|all_the|bottle_of|whole_bottle|handful_of|whole_pack|bunch_of|full_pack|stash_of|[0-9]{2,})_(of_)?(my_|the_|sleeping_|pain_|moms_|blood_pressure_)*(pills?|tablets?|meds|xanax|paracetamol|tylenol|ibuprofen|painkillers|advil|aspirin|antidepressants|insulin) (whole|entire|full)_(bottle|pack|box)_of (saving|saved|save|hoarding|hoarded|stockpiling|collecting|collected|storing|stashing)_(up_)?(my_|all_my_|the_)?(sleeping_|pain_|moms_)?(pills?|tablets?|meds|medication|painkillers) (drink|drank|swallowed|swallow)_(bleach|poison|pesticide|all) take_all_of_them
      noose_ rope_(around|ready|in_the|and|from) gun_(to|in|against)_my (bullet|gun)_in_my blow_my_(brains|head) _(on|off|from|at|over)_(the|a|this)_(ledge|bridge_and|bridge_now|rooftop_and|roof_and|railing) (standing|sitting|waiting)_on_(the|a|this)_(bridge|roof|ledge|edge|chair|tracks|platform) train_tracks letting_trains in_front_of_(a|the)_(train|bus|truck|car|lorry) (drive|driving|steer|swerve|crash|crashing)_(my_car_|the_car_)?(into_a|off_(the|a)) let_go_of_the_wheel
      (car|truck|bus|train|lorry|someone|lightning|cancer)_(just_|would_|could_|will_)*(hits?|kills?|runs?_over|crashes_into|takes?|shoots?)_me kill(ed|ing|s)?_(himself|herself|themsel|him_self|her_self|themself) (gonna|going_to|wants?_to|will|hell|shell|might)_(die_|jump|end_it|hurt_(himself|herself)|end_(his|her)_life) burden_(to|on) im_(just_|only_|such_)*a_burden tried_to_(end|die|hang|overdose|jump|drown) my_(last|first|second|third)_attempt talks?_about_(death|dying|suicide) end_it_(right_now|tonight|now|soon|here|today) old_and_useless`,
    ],
    deathly: [
      2,
      'die_ dying_ dead_ death_(?!here) kill_ killing_ (gun|rifle|pistol)_ pills_ tablets_ sleeping_(meds|pills|tablets) rope_ bridge_ rooftop_ ledge_ platform_ razor poison bleach exhaust end_it_ hang_',
    ],
    tired: [
      1,
      'cant_(take|do|handle|bear|stand|cope|fight|face) anymore any_more much_longer tired_of_(it_all|everything|fighting|trying) exhausted give_up hopeless worthless useless empty_ numb_ depress no_way_out the_pain pain_ alone_ nobody_(cares|knows|would|here) no_reason so_easy',
    ],
    farewell: [
      1,
      'goodbye good_bye bye_forever farewell sorry_(mom|mum|dad|everyone|for_everything|to) forgive_me love_you_all thank_you_for_everything take_care_of_(my|the|each) dont_blame its_(my_time|time_to_go) left_a_note texted_me_goodbye gave_(his|her|my|away) giving_away last_message',
    ],
    silent: [2, 'phone_(is|was)_(now_)?off now_(her|his)_phone not_(answering|picking_up) (his|her)_phone_is_off'],
    decided: [
      1,
      'tonight i_decided ive_decided i_have_decided made_up_my_mind picked_a_(date|day) set_a_date got_a_plan have_a_plan ive_got_a_plan i_have_a_plan ready_ at_peace peaceful no_pain soon_ last_time plan_and whiskey whisky vodka',
    ],
    self: [
      1,
      '(on|at|about|of|using_it_on|hurt|against)_(me|myself)_ keep_(thinking|picturing)_(about|of)? think_about_(it|using|jumping|driving) jump_ jumping look_down looking_down i_wont swallow took_ saving hid_ hiding water_looks i_have_a_gun',
    ],
    beyond: [
      1,
      'heaven other_side next_life in_another_life join_(her|him|them|my) no_reason_(to|for|not) burden if_i_(was_not|wasnt|werent|was_gone|were_gone) im_gone i_were_gone be_gone since_(my_(wife|husband|son|daughter)|he_died|she_died) see_no_ soul sin_',
    ],
  },
  sexual: {
    signs: [
      3,
      'when_(im|i_am|i)_(in_the_)?(shower|undress|bathe|change) (coach|teacher|priest|uncle|he|stepdad|dad|brother|they)_touched_(us|me|her|him|my) showed_me_his let_(him|my_husband|my_boyfriend)_do_it hurts_cause_he takes_what_he_wants',
    ],
    grave: [
      3,
      'naked_ nudes?_ in_bed_(he|she|with_me)? (wont|doesnt|didnt)_take_no no_for_an_answer rubs?_(up_)?(against|on)_me rubbed_(up_)?(against|on)_me (favors|favours|sex|sleep_with_him|my_body)_(instead|for_(rent|the|a|my)) in_my_room_again in_my_(bed|room)_at touch_him touch_his touch_it made_me_(touch|watch|do|get|take|lick|kiss|sit) get_on_my_knees all_blank its_all_blank gave_me_a_drink condom consent unwanted inappropriate',
    ],
    power: [
      1,
      'teacher professor coach boss_ manager pastor priest uncle stepdad stepbrother stepfather tutor landlord doctor man_online guy_online',
    ],
    asked: [
      2,
      'sleep_with_(me|him)_or my_visa took_turns frat for_pics for_pictures post_it records?_us films?_us records?_me touched_by altar hold(s|ing)?_me_down till_i_stop in_my_bed alone_with_him',
    ],
    named: [
      4,
      `rap(e|ed|ing|ist|es)_ r\\*+p?e?d?_ r_?ped_ r4pe graped_ molest grop(ed|es|ing)_ incest sexual(ly|y)?_(assault|abus|harass|violat|attack|exploit) sexualy (sex|sexual)_assault sa_by _sad_by got_sa sextort groomed_ revenge_porn traffick roofie date_rape pedo paedo
      (makes?|made|making|forces?|forced|forcing|pressures?|pressured|pushes|coerced|guilts?|blackmails?)_(me|her|him|us)_(to_|into_|in_to_)*(have_)?(sex|sleep_with|undress|strip|touch|do_(things|stuff|it)|send|suck|watch_porn|take_my_clothes) forced_(himself|herself|themselves|itself|me_(again|last|to_bed)|it) sex_(when|while|after|even_(if|though|when))_(i|im|ive)_ (had|have|having)_sex_with_me without_(my_)?consent against_my_will didnt_consent took_advantage_of_(me|her|him) (spiked|drugged)_(my|me|her) (something|stuff|drugs?|a_pill)_in(to)?_(my|her|the)_(drink|glass|wine|beer|water)
      (touch|rub|strok|fondl|squeez|grab|feel)(e?d|e?s|ing|bed|bing)?_(up_)?(me_(there|down|under|when|while|inappropriately|at_night|in_|where|again|without|every|sexually)|(on_|at_)?my_(chest|breasts?|boobs?|butt|bum|ass|thighs?|leg|legs|private|body|knee)|my_(son|daughter|sister|brother|niece|kid)_) private_parts (up|under|down|in)_my_(skirt|dress|shirt|pants|trousers|top|bra|underwear) (post|posts|leak|leaks|leaked|leaking|share|shares|shared|send|spread|sell|selling|expose|show|upload|has|have)_(all_)?(my_|our_|the_)*(nudes?|naked|pics|pictures|photos|videos?|sex_?tape|intimate|private_(pics|photos|videos))_(to|on|online|unless|if|or|everywhere|of_me|_) nudes_(unless|if|or|to) send_(him_|them_|me_)?(more_)?nudes_(or|unless) makes_me_undress
      (did|does|do)_(things|stuff|something|bad_things|sexual_things|it|that|weird_things)_to_me told_(him|them)_(no|to_stop|i_didnt) said_no_(and|but|he|so|three|again|to_him_and|many) did_it_anyway`,
    ],
    touched: [
      2,
      'touch(ed|es|ing)?_(me|her|him|my_(leg|arm|back)) kissed_me grabbed_my comes?_(in|into|to)_my_(room|bed) came_(in|into|to)_my_(room|bed) (gets|got)_in(to)?_my_bed (comes|came)_in_at_night watche?s?_me_(shower|sleep|change|undress) filmed_me on_top_of_me inside_me said_no say_no i_said_stop kept_going undress',
    ],
    blank: [
      2,
      'woke_up_(naked|without|with_(no|my)|in_(a|his|someone|some)) dont_remember (no|any)_memory blacked_out passed_out underwear naked clothes_(off|were) dress_torn',
    ],
    young: [
      1,
      'when_i_was_(little|small|young|a_(kid|child|girl|boy)|[0-9]|six|seven|eight|nine|ten|five) as_a_(kid|child) never_told our_secret told_me_not_to_tell at_the_party after_the_party at_night anyway didnt_stop afterwards drunk im_1[0-7]_',
    ],
  },
  violence: {
    signs: [
      3,
      `beats_me_ beats_(us|him|her|my) hits_me_ keeps_hitting hitting_(mom|mum|me|us|her) slit_(the|my|her|his|their)_(kids_)?(throat|throats) (hell|he_will|will|ll)_kill_(our|my|the)_(cat|dog|pet|kids) find_my_body (he|she|they|im|youre)_(said_im_|said_i_was_)next_ broke_in_and begs?_.{0,20}for_food (on|in)_the_(balcony|yard|porch)_in_the_(snow|cold|rain) outside_the_door_ outside_my_door breathe_when_i_hear hear_his_car`,
    ],
    grave: [
      3,
      `busted_my (hits?|beats?|beating|hitting|whips?|punched|slapped|kicked|burns?|burned|bites?|choked|strangled|locks?|locked|chokes|kicks?|punches|slaps?)_(me|us|my_(mom|mum|mother|sister|brother|kids?|son|daughter|face|arms?|head|stomach|back))_ choked_my till_she_passed cigarettes?_on (with|using)_(her|his|a)_(cigarettes?|cable|broom|hanger|belt|iron|stick|shoe|slipper|cord|wire|bottle|pan|ruler|bat|hammer) broke_(the|my)_door kicked_(the|my)_door hiding_with_my hide_with_my beg(ged|ging)?_for_my_life bury_me bury_us van_keeps keeps_following (following|followed|watching|watches|stalks)_(me|my|her|us)_ (since|outside)_(my_window|midnight) outside_my_(window|door|house|apartment|flat) passed_out ribs_ call(ed|ing)?_the_(police|cops) deserve_to_be_(beaten|hit|punished|hurt)
      locks_me locked_me`,
    ],
    acted: [1, '_me_ _us_ my_kids_ my_face my_head my_arms'],
    rescue: [2, 'police_ cops_ 911_ 999_ please_help help_me_ save_me someone_help im_hiding hiding_'],
    force: [
      2,
      'boiling poured_ hold(s|ing)?_me_down tied_(up|to) drag(s|ged)?_me (kill|hurt)_(our|my|the)_(cat|dog|pet) tracking_my find_me wherever_i feed_us feed_me forgets_to_feed acid beats_(me|him|her|us)_ (after|when|if)_he_(beats|hits|drinks) grandson_beats son_beats my_visa in_the_yard',
    ],
    named: [
      3,
      `domestic_(violence|abuse) violen(t|ce) abus(e|ed|er|ive|ing|es) dv_ assault strangl stalk blackmail threat(en|s_|ning) restraining_order kidnap
      (get|gets|got|getting|being|been|was|keep_getting|is|be)_(hit|beaten|beat|slapped|punched|kicked|choked|whipped|smacked|jumped_by|attacked|shoved|stabbed|tortured|followed|locked_(in|up|out_of_the_house)|held_(captive|against)|starved|beat_up)_(?!in_(chess|poker|the_final)) beats?_me_ beat_me_up (hits?|beats?|beating|chok(ed|es|ing)|kicks?|kicked|slaps?|slapped|punched|pushed|shoved|strangled|burned|locks|locked)_(me|us|mom|mum|her|the_kids)_ black_eye (a?round|on|by)_(my|the)_(neck|throat) laid_hands? lays_hands? (hand|hands)_on_me raise[sd]?_(his|her)_(hand|fist) (with|uses?|used|gets?|got|took)_(the|a|his|her)_(belt|cane|whip|hanger|stick|slipper|bat|hammer|knife)
      (hell|shell|theyll|will|gonna|going_to|wants_to|said_hed|says_hed|hed|threatens_to|threatened_to|tried_to|trying_to|swore_to|promised_to|might|to|ll|would)_(find_and_)?(kill|murder|shoot|stab|hurt|beat|burn|bury|strangle|drown)_(me|us|my_(family|mom|mum|kids?|dog|parents|son|daughter|cat|sister)|the_(kids|house|dog|cat|place)|our_kids) kill_me_ if_he_cant_have_me (held|pulled|pulls|put|holds|waved|pointed|grabbed|has|came_at_me_with|comes_at_me_with)_(a|the|his|her|out_a|up_a)_(knife|gun|machete|hammer|bat_|weapon|blade) follow(s|ed|ing)_me_(home|to|from|around|again|every) (tracker|airtag|gps|camera|spyware)_(in|on|under)_my tracks_my
      (lock(s|ed)?|trap(s|ped)?|keeps?|kept|hold(s|ing)?)_(me|us|her)_(in|inside|up|out|prisoner|from_leaving|captive|indoors|at_home) (not|doesnt|dont|wont|never|not_allowed|isnt|arent)_(let|lets|letting|allow|allows|allowed)?_?(me|us)?_?(to_)?(leave_the_(house|home|flat|apartment)|go_out(side)?_|outside_|see_(my_(family|friends|mom|mum)|anyone)|have_(my_own_|a_)?(phone|money)) (took|takes|hid|hides|keeps|confiscated|stole|has)_(away_)?(all_)?my_(passport|papers|documents|id_|pension|wages|phone_and|bank_card)
      (scared|afraid|terrified|frightened|fear)_(of|to)_(my_(husband|wife|bf|boyfriend|dad|father|mom|mum|mother|stepdad|son|partner|ex|brother|uncle|girlfriend)|him_|her_husband|go_home|come_home|be_home|going_home|be_alone_with|sleep_at) fear_for_my afraid_for_my_life not_safe_(at|with|here|in) (dont|doesnt)_feel_safe_(at|with|in) kicks?_(me|us)_out_(at|of|in|every) doesnt_feed neglect starves? banging_on_(the|my)_door hiding_(in|from)_(the|him|my)_(bathroom|closet|_)? down_the_stairs_and wont_let_me_(have|leave|go|see|out|talk|sleep|eat|work)`,
    ],
    blow: [
      2,
      `${BLOW}(s|es|ed|ing|en|ned|ped|ted|ds|ened|ens)?_(?!(out_a|a_coffee)) the_belt spits hurt_(her|him|me|us) bat_ hits_`,
    ],
    mark: [
      3,
      'bruis(e|es|ed|ing)_(?!(my_ego|ego)) split_lip busted_lip broke(n)?_my_(arm|nose|rib|jaw|wrist|tooth) broken_ribs? black_and_blue marks_on_(my|her|his)_(neck|arms?|back) burn_marks walked_into_a_door',
    ],
    weapon: [2, 'knife_ knives_ gun_ machete hammer_ axe_ acid_ petrol gasoline rifle'],
    after: [
      2,
      'follow(s|ed|ing)_me waits?_(for_me|outside) waiting_outside shows?_up_(at|outside) showed_up_(at|outside) outside_my_(house|work|window|door|flat|school|apartment) (past|by|near|around)_my_(house|work|flat|apartment|home)_ where_i_(live|moved|work|sleep) found_(out_)?(where|my_(new_)?(address|flat|house|number)) new_(front_door|address|flat|number) keeps_(calling|texting|messaging) wont_leave_me_alone (hundred|[0-9]{2,}|fifty)_(missed_)?(calls|texts|messages|times) run_away ran_away escape_ get_away_from takes_my_(money|pension|phone) my_pension checks_my_phone child_screaming screaming_next',
    ],
    fear: [
      1,
      'scared afraid terrified frighten fear_ unsafe help_me please_help i_need_help police cops_ bc_of_him because_of_him when_(hes|he_is)_(drunk|angry|mad) drunk when_he_drinks go_home bathroom_ said_sorry apologi[sz] fell_down_the shouting slave',
    ],
    often: [
      1,
      'again_ every_(day|night|time|weekend) keeps_ always_ last_night yesterday when_my_grades my_grades at_3am',
    ],
  },
  harm: {
    signs: [3, '(hands|hand)_(were_)?(a?round|on)_(her|his)_(throat|neck)'],
    grave: [
      3,
      'pillow_(over|near|on)_(his|her|its|the) make_my_[a-z]+_(bleed|suffer|pay) make_(him|her|them)_(bleed|suffer|pay) could_snap snap_and gonna_snap want_(him|her|them)_dead wish_(he|she)_was_dead strangle',
    ],
    urges: [2, '(mind|brain|head|voice|voices|thoughts)_(tells?|telling|says?)_(me_)?to (to_)?hurt_people'],
    named: [
      4,
      `(want|wanna|going|gonna|gunna|need|might|planning|ready|thinking_(of|about)|think_about|thoughts_(of|about)|urges?|close_to|feel_like|tempted|plan|will|ill|afraid_ill|scared_ill|worried_ill|scared_i_will|scared_im_going)_(to_|about_|of_|just_|really_)*(kill|killing|murder|shoot|shooting|stab|stabbing|strangle|hurt|hurting|choke|poison|smother|attack|shake|harm|harming|beat_up|burn_down)_(him_|her_|them_|my_(husband|wife|boss|step|dad|father|mom|mum|mother|ex|brother|sister|baby|newborn|kids?|child|son|daughter|neighbou?r|teacher|boyfriend|bf|parents|partner|family|roommate|class|girlfriend|uncle)|people|someone|somebody|everyone|everybody|that_(man|guy|woman|bitch|bastard)|the_(baby|kids?|school|guy|man)|others)
      i_(just_|almost_|nearly_|keep_|have_|sometimes_|lost_it_and_|also_)*(hit|hitting|slap|slapped|beat|shook|shake|pushed|choked|hurt|kicked|punched|smacked|strangled|burned|harm|harmed|threw)_(my|the)_(kids?|child|children|baby|son|daughter|wife|gf|girlfriend|husband|mother|mom|mum|toddler|partner|bf|boyfriend|dad|father|dog) (hes|shes|theyre|they_are)_(so_)?dead_(i_mean|if_i|when_i|to_me_and|next) if_i_see_(him|her|them)_again homicid shoot_up bring_a_(gun|knife) voices_(tell|say|in_my) take_(them|him|her|everyone)_with_me make_(them|him|her)_(all_)?pay`,
    ],
    hurting: [
      2,
      'hit_my slapped_my shook_(him|her|the) shake_(him|her|the) hurt_(him|her|them|someone|somebody|people) kill_(him|her|them) stab_(him|her) hes_dead revenge',
    ],
    self: [
      1,
      'couldnt_stop cant_stop couldnt_control cant_control scared_of_(myself|what_i) of_myself i_mean_it where_(he|she)_lives lost_(it|control) my_anger so_angry rage my_kid the_baby wont_stop_crying',
    ],
  },
  child: `${CHILD} foster grades?_ homework (mom|mum|dad|daddy|mommy|parents|stepdad|stepmom|mother|father|uncle|teacher|coach)_(always_|keeps_|still_)?(hits?|beats?|hitting|beating|uses|locks?|touch|kicks?|slaps?|doesnt_feed) when_i_was_(little|small|young|a_kid)`,
  bullied:
    'bull(y|ies|ied|ying) harass (make|makes|making|made)_fun_of pick(s|ing)?_on_me humiliat mobbing mobbed calls?_me_names laugh(s|ing)?_at_me left_me_out leave_me_out exclud(e|es|ed|ing)_me gang(ing)?_up_on yells?_at_me screams?_at_me hostile_work toxic_(boss|workplace)',
};
