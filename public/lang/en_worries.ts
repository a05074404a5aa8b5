import type { TopicWords } from '../concern.ts';

/** What Velmo says to a typed worry, where there are no chats on one concern. */
export const WORRIES: { heard: string; lost: string; words: TopicWords } = {
  heard: 'I’m listening, meow. These readings are close to what’s on your mind.',
  lost: 'I’m here, meow, even when I don’t have the right words. A card can help you think it over.',
  /** Phrases stand without blanks. */
  words: {
    kwc: {
      reunion: 'dated usedtodate former previous regretted regretting split',
      newlove: `
        guy girl man woman boy heart someone lovely lover lovers attracted attraction barista colleaguefancy`,
      marriage: 'parentsapprove boyforme venue church chapel',
      breakup: 'couple strangers relationship couch marriages',
      jobchange: 'position team work working trade skill skills experience hours field',
      exam: 'course courses learn learning lessons sleepbeforeexam med books stress',
      startup: 'own trade market stand online location people pay',
      wealth: 'buy dollars bucks pounds luck ticket store number numbers',
      move: 'move moved place live living swap walls abroadfor buildings',
      people: 'people everyone everybody nobody neighbour neighbor told',
    },
    sure: {
      reunion: `
        ex exes exs exboyfriend exgirlfriend exhusband exwife exbf exgf getback gettingback gotback
        getbacktogether gettingbacktogether backtogether togetheragain winback winherback winhimback winthemback
        getherback gethimback getthemback cameback comeback comebacktome comesback comingback takemeback
        takehimback takeherback takethemback missher misshim missthem missmy missyou dumpedme dumpedhim dumpedher
        gotdumped leftme sheleft heleft walkedout brokeup broke itoff splitup wesplit sincewesplit aftersplit
        afterthebreakup breakup overher overhim overthem getover gettingover gotover moveon movedon movingon
        reconcile reconciled reconciliation rekindle rekindled reunite reunited reunion reachout reachesout
        reachedout blockedme unblocked unblockedme unfollowed unfollowedme firstlove oldflame oldlove
        highschoolsweetheart highschoolsweethearts letherego lethimgo lethergo lostthelove letthebest
        theonethatgotaway gotaway goback goingback backtohim backtoher regretleaving regretlosing regretdumping
        regretsleaving secondchance anotherchance onemorechance stilllove stilllovehim stillloveher stilllovesme
        stillthinks stillthinkofme stillthinkaboutme stillthinksofme stillthinksaboutme thinkofme thinkaboutme
        thinksaboutme thinksofme findourwayback wayback waitforhim waitforher waitingforhim waitingforher mylast
        nocontact weeksnocontact cavein caveandmessage hoodie hishoodie myhoodie slipaway slippedaway triedagain
        tryagain giveitanothertry givehimanotherchance maybesomeday lefthisstuff leftherstuff hisstuff herstuff
        oldphotos ourphotos oursong drunktext drunktexted drunkcalled textmyex stalkhisinstagram hisinstagram
        herinstagram hisstory mystory watchesmystories viewsmystories likedmypost likedmypicture likesmyposts
        checkup checkingup happybday happybirthdaytohim happybirthdaytoher backinmylife returntome returning
        comeshome comeshometome waitingforyears stillwait stillwaiting stillhurts stillhurt stillcry stillcrying
        stillnotover notoveryou cantforget cantforgethim cantforgether forgetting forgethim forgether
        forgetaboutme forgottenme dreamabout dreamabouthim dreamabouther dreamingabout runinto raninto bumpedinto
        usedtobe whatwehad weended weendedthings endedthings endedit calleditoff calledoff cutmeoff
        ghostedmeafter oldboyfriend oldgirlfriend childhoodsweetheart patchthingsup patchup makeup makeupwithhim
        giveusanothergo onagainoffagain onandoff`,
      newlove: `
        crush crushes crushing single dating date dates datenight firstdate seconddate blinddate tinder hinge
        bumble matched swipe swiping boyfriend girlfriend getabf getagf abf agf soulmate soulmates twinflame
        findlove fallinlove fallinglove fellinlove inlove love newlove truelove lovelife lovelifes lovemeagain
        meetsomeone meetsomebody meetaguy meetagirl meetaman meetawoman meettheone someonenew somebodynew
        someonespecial findsomeone findsomebody findtheone askherout askhimout askthemout askmeout askedmeout
        asksmeout likemeback likesmeback likesme likeme hedlikeme intome interestedinme flirt flirting flirts
        flirty flirted butterflies dieallone diealone foreveralone lonely loneliness cuteguy cutegirl cuteboy
        cutebarista handsome hotguy hotgirl situationship friendzone friendzoned confess myfeelings noticeme
        noticesme widowed widow widower virgin kiss kissed valentine valentines prom typeofguy typeofgirl
        kindofguy kindofgirl kindofman kindofwoman kindofperson dreamguy dreamgirl mrright romance romantic
        relationship admirer gf bf coupledup singlelife singleforever stillsingle numberonmycup wrotehernumber
        wrotehisnumber gavemehisnumber gavemehernumber hisnumber hernumber phonenumber fancyme fanciesme fancyhim
        fancyher fanciesher ilikehim ilikeher likehim likeher likeshim likesher gotmyeye caughtmyeye
        checkingmeout staresatme staringatme looksatme lookedatme eyecontact smileatme smilesatme smiledatme
        holdhands heldhands goout goonadate goingout goingsteady goingonadate goondates seeingeachother
        startseeing startseeingsomeone decentmen decentman decentguy goodmen goodman goodguys niceguys niceguy
        niceman nicewoman decentwoman menmyage womenmyage singledad singlemom singlemum plusone dateprom promdate
        valentinesday valentineday lovelanguage loveluck lovehoroscope lovefortune lovereading chemistrywithhim
        firstkiss slidintomydms slideintohisdms dmhim dmher textback textsback textedback textmeback textmefirst
        callmeback repliesfast replieslate breadcrumbing lovebombing matchmaker setmeup setup secretadmirer
        whoisintome wholikesme whohasacrush compatible dreamman dreamwoman nextboyfriend nextgirlfriend
        nextrelationship futureboyfriend futuregirlfriend myperson findmyperson findaman findawoman findaguy
        findagirl getaman getawoman getaboyfriend getagirlfriend everhadaboyfriend neverhadaboyfriend
        neverhadagirlfriend neverbeenkissed neverbeeninlove`,
      marriage: `
        marry marries married marrying marriage getmarried gettingmarried wedding weddings weddingdate propose
        proposes proposed proposing proposal engaged engagement fiance fiancee fiances ring rings engagementring
        bride groom bridal bridesmaid bridesmaids honeymoon vows hitched gethitched tietheknot tyingtheknot
        walkdowntheaisle aisle altar husbandtobe wifetobe futurehusband futurewife coldfeet settledown
        settlingdown remarry remarried remarrying elope eloping eloped prenup theone heistheone sheistheone
        spouse newlywed newlyweds invitations nowife nohusband stillnowife mybride arranged arrangedmarriage
        familyfound foundaboy foundagirl blessing giveblessing soninlaw baby babies pregnant pregnancy havekids
        ivf husbandno hubbyno aring thering putaringonit thereisaring guests guestlist weddingguests wearwhite
        ceremony reception caterer weddingdress dressfitting suitfitting husbandmaterial wifematerial
        marriagematerial honeymooners secondmarriage secondwedding thirdmarriage firstmarriage popthequestion
        poppedthequestion onekneee ononeknee saysyes sayyestohim sayido ido bachelorette bachelor hen hennight
        stagdo stagnight bestman maidofhonor officiant registryoffice courthouse weddinganniversary
        meettheparents meethisparents meetherparents meetmyparents meetthefamily herdadspermission
        asktheherfather askherdad askherfather dowry matrimony matrimonial matrimonialsite rishta shaadi nikah
        horoscopematching kundli mangalik settle growold growoldtogether spendmylife spendmylifewith restofmylife
        restofourlives lifepartner startafamily startingafamily getpregnant gettingpregnant foran babyname due
        duedate fertility miscarriage adopt adopting adoption motherhood fatherhood becomeamom becomeamum
        becomeadad grandchild grandchildren grandkids grandbaby bridetobe groomtobe movewedding
        postponethewedding`,
      breakup: `
        divorce divorced divorces divorcing divorcee separation separate separated separating cheat cheats
        cheated cheating cheater affair affairs unfaithful mistress husband husbands hubby wife wifes wives
        hisphone herphone marriagesurvive leavehim leaveher leavethem leavemyhusband leavemywife leavemyboyfriend
        breakupwith breakingup arewebreakingup breakinguphim breakitoff endit itsover isitover relationshipover
        couplestherapy counseling counselling marriagecounseling custody alimony wefight wefightall fighting
        arguing argue argued arguments argument trustissues jealous jealousy controlling wantsabreak needspace
        needsspace abreak lovemeanymore lovehimanymore loveheranymore loveanymore fellout fallenoutoflove
        outoflove heartbroken brokenhearted heartbreak heartisbroken brokeheart brokemyheart myheart anniversary
        samebed guestroom separatebeds intimacy sexless deadbedroom stayforthekids forthekids textinganother
        seeingsomeone seeingsomeoneelse someoneelse otherwoman otherman behindmyback toxic gaslighting redflag
        redflags distant partner bf gf mybf mygf boyfriends girlfriends hasnttouchedme touchedme touchme
        neverhugs hugsme noaffection affection strangeearring earring lipstick perfume condom hotelreceipt
        receipt stayorgo doistayordoigo leaveorstay stayorleave timetothink needstime needstimetothink
        needmorespace inlovewithhis xbox playstation videogames gamesallnight gamesallday drinkstoomuch
        drunkagain drunkhusband snores snoring hisfamilycomesfirst mamasboy mummysboy sideswithhismother
        separatelives separaterooms sleepsonthecouch sleepsonthesofa sleepingonthecouch sleepingonthesofa
        couchagain ringoff tookhisringoff tookherringoff takenherringoff noringon secretphone secondphone
        hidesphone hideshisphone hidesherphone hishphoneoff facedown deletedmessages deletedtexts deletestexts
        foundtexts foundmessages foundhistinder ontinder stillontinder hisdms nudes onlyfans flirtswithothers
        flirtswithotherwomen flirtswithothermen workwife girlbestfriend guybestfriend hisfemalefriend
        herguyfriend growingapart grownapart driftingapart driftedapart roommatesnotlovers likeroommates
        livelikeroommates nospark sparkisgone lostthespark sparkgone spark boredofhim boredofher
        boredinmyrelationship boredwithmyboyfriend tiredofhim tiredofher sickofhim sickofher hateshim
        hatemyhusband hatemywife hatemyboyfriend hatemygirlfriend resent resentment marriagecounsellor counsellor
        counselor therapist divorcelawyer lawyer solicitor divorcepapers papers dividetheassets hewantsout
        shewantsout wantsout callitquits callingitquits callitoff dumphim dumpher dump dumping dumped dumper
        endthings endingthings splittingup splitup oldhabits ignoresme ignoringme ignoresmytexts silenttreatment
        stonewalling stonewalls coldshoulder talkstohisex textshisex hisexwife hisex herex betray cheateron
        cheatonme cheatedonme cheatingonme isheseeing isshecheating ishecheating ishelying truststher trusthim
        trusther trustmyhusband trustmyboyfriend trustmygirlfriend trustmywife dadismovingout momismovingout`,
      jobchange: `
        job jobs worker workplace career careers boss bosses manager managers quit quitting quits resign resigned
        resigning resignation fired layoff layoffs laidoff unemployed unemployment interview interviews
        interviewed hire hired hires hiring promotion promoted promote raise payrise payraise salary salaries
        wage wages resume cv cvs coverletter recruiter recruiters joboffer newjob dayjob nightshift shift shifts
        overtime burnout burntout burnedout office coworker nineto fiveto 9to5 monday mondays sundayscaries
        factory redundancy redundant retire retired retiring retirementage intern internship freelancing
        promotionor teamlead movedup getmovedup noticedatwork notice teaching teacher nurse nursing engineer
        developer coding barista waitress waiter cashier warehouse driver truck contract profession occupation
        employer employers employed employee apply applied applying application applications linkedin vacancy
        callback hr workload deadline deadlines commute commuting remote wfh desk samedesk callcenter callcentre
        stuckinacallcenter interviewpanel panel onemoremeeting meeting meetings zoomcalls probation
        keepmeafterprobation plumber electrician carpenter mechanic welder chef cook cleaner janitor receptionist
        secretary assistant paralegal accountant accounting auditor banker teller consultant analyst designer
        architect scientist researcher postdoc journalist editor writerjob actor actress audition auditions
        modeling modelling singer flightattendant pilot cabincrew police officer policeofficer firefighter
        military army navy airforce deployed deployment soldier veteran security securityguard guard caregiver
        carer babysitter nanny dogwalker trucker uber uberdriver doordash courier delivery postal factorywork
        constructionsite construction foreman supervisor supervisors teamleader ceo cfo hourscut hoursgotcut
        myhours cutmyhours parttime fulltime zerohours zerohourscontract temp agency temping seasonal minimumwage
        underpaid overworked overlooked passedover passedoverfor passedmeover performancereview review pip
        writtenwarning suspended sacked gettingsacked getthesack sack getfired gettingfired gotfired letgo
        laidmeoff lostmyjob losemyjob losingmyjob jobless jobhunt jobhunting jobsearch jobcentre jobcenter
        joboffers twooffers twojobs secondjob noticeperiod handinmynotice twoweeksnotice walkout backtowork
        backtotheoffice returntowork maternityleave parentalleave careerchange changecareers switchcareers
        switchcareer switchjobs changejobs changemyjob switchfields newcareer newcareerat latetobecome sabbatical
        gapyear workvisa workabroad transfer transferred transferring relocationpackage swingshift graveyardshift
        earlyshift lateshift doubleshift clockin clockout alarm hatemondays sundaynightdread dreadmondays
        dreadgoing toxicworkplace toxicboss micromanages micromanager micromanaging bossyells bossyelled
        bossshouts dreamjob callingmycalling purposeinlife passion suitsme rightcareer bestcareer
        whatshouldidoformyjob whatjob whichjob goodjob betterjob`,
      exam: `
        exam exams test tests testing finals midterm midterms study studies studying studied grade grades graded
        gpa school schools college colleges uni university universities campus class classes degree degrees major
        majors masters phd thesis dissertation essay essays homework assignment assignments professor professors
        teacherfails tutor tutoring student students scholarship scholarships admission admissions admitted
        acceptance acceptedinto sat sats act gre gmat lsat mcat toefl ielts neet jee gcse gcses alevels alevel
        bar barexam boardexam boards license licence certification certificate cert drivingtest drivinglesson
        theorytest retake retaking retook resit pass passed passing willipass fail failed failing fails flunk
        flunked graduate graduated graduating graduation gradschool lawschool medschool medicalcollege highschool
        semester syllabus lecture lectures textbook textbooks reading page notes memorize remember focus
        concentrate concentration procrastinate procrastinating dropout dropoutof results result score scores
        mocks mock quiz spelling math maths algebra calculus physics chemistry biology blanked blankedon
        question4 questions flashcards pastpapers pastpaper papers revise revising revision cram crammed cramming
        allnighter pulledanallnighter hatesreading readingtest readinglevel medstudent intomed intomedschool
        premed nursingschool lawstudent artschool dramaschool musicschool conservatory beautyschool tradeschool
        communitycollege ivyleague harvard oxford cambridge stanford yale mit waitlist waitlisted deferred
        earlydecision personalstatement applicationessay collegeessay commonapp ucas recommendationletter
        teacherhatesme detention expelled suspension truant skipclass skippedclass skippingclass bunk attendance
        presentation presentations groupproject project lab labs labreport worksheet spellingbee sciencefair
        dueat duetomorrow duein duetmrw wordcount supervisorthesis viva defend defence defense proposalthesis
        chapter chapters citation plagiarism turnitin cheatonatest cheatedonatest caughtcheatingonatest extension
        incomplete passfail curve classcurve ranking rank topoftheclass valedictorian honors honours dean
        deanslist cumlaude distinction levels levelresults resultsday btec ib apexam apclass apclasses calc
        calctest stats statistics economics econ history geography literature english spanish french language
        languages duolingo grammar essaydue dyslexia adhd learningdisability iep kindergarten preschool
        primaryschool elementary middleschool juniorhigh secondaryschool sixthform boardingschool publicschool
        privateschool homeschool summerschool cpa cfa acca cpaexam usmle nclex cissp pmp aws certificationexam
        citizenshiptest realestateexam driverslicense drivinglicence learnerspermit parallelpark pianoexam
        musicexam recital dancexam beltgrading blackbelt`,
      startup: `
        business businesses startup startups entrepreneur entrepreneurs shop shops store stores salon salons
        barber barbershop bakery bakeries cafe coffeeshop restaurant restaurants bar pub foodtruck tacos truckto
        etsy shopify ebay amazonstore dropshipping client clients customer customers freelance freelancer
        freelancers selfemployed ownboss myownboss beyourownboss launch launching launched investor investors
        investment funding brand branding franchise sidehustle sidegig sideproject youtube youtuber channel
        subscribers followers influencer streaming streamer podcast appidea app myapp product products sell
        selling sells sold cakes candles bookshop bookstore boutique gym studio supplier suppliers
        partnerinbusiness businesspartner businessidea openup opening openmy opena lease premises rentashop
        profit profits revenue sales marketing empty grandopening ontheside earnontheside hiremyfirst takeonfirst
        popupstall popup stall marketstall craftfair craftfairs flea fleamarket knittingpatterns patterns crochet
        handmade jewelry jewellery pottery candle candleshop soap soaps printsto artprints commission commissions
        myart sellmyart sellingmyart artworks gallery hardwarestore takeover takeitover takingover takeoverthe
        familybusiness dadsbusiness familyfarm farm farming vineyard brewery winery bedandbreakfast bnb airbnb
        guesthouse hotel hostel daycare nursery dayspa spa nailbar nailtech lashes lashtech tattoo tattooshop
        hairsalon hairdressers hairdresser makeupartist photographer photography weddingphotographer videographer
        musician band gig gigs album song songs spotify soundcloud novel bookpublished publishmybook selfpublish
        publisher blogger blog blogs vlog vlogs tiktok tiktoks viral goviral gowviral reels followersto monetize
        monetized monetise sponsorship sponsors sponsor patreon kickstarter crowdfunding crowdfund pitch
        pitchdeck vc angelinvestor cofounder cofounders founder founders cofoundedwith incorporate llc ltd
        limitedcompany soletrader vat trademark patent copyright logo website webshop onlinestore onlineshop
        onlinebusiness ecommerce inventory stockroom wholesale wholesaler retailer retail vendor vendors order
        ordersdown bookings booking noshows cancellations reviewsonline badreview badreviews onestar yelp
        googlereviews tripadvisor menu recipe recipes catering bakesale bakedgoods cupcakes cookies bread bagels
        pizza burgers burger sushi ramen noodles coffeecart coffee teashop juicebar icecream bubbletea bobashop
        vegan butcher grocer florist flowershop flowers petshop groomer grooming dogdaycare kennel carwash garage
        autoshop cleaningbusiness cleaningcompany lawncare landscaping handyman plumbingbusiness taxi laundromat
        drycleaner gymbusiness yogastudio dancestudio personaltrainer coaching lifecoach consulting consultancy
        agencyof hiremysister hiremybrother hiremycousin hirestaff hirehelp employees firsthire payroll overhead
        overheads breakeven cashflow expand expanding expansion secondlocation secondshop secondstore newlocation
        closedown closingdown closemyshop closethestore shutdown shuttingdown goingunder customersback footfall`,
      wealth: `
        money cash rich richer wealth wealthy worth networth millionaire millionaires billionaire broke imbroke
        brokeaf poor debt debts indebt owe owes owed owesme loan loans lend lending lent borrow borrowed
        borrowing creditcard creditcards credit bank bankrupt bankruptcy savings save saving saved budget
        budgeting invest investing invested stock stocks shares crypto bitcoin btc eth ethereum dogecoin nft
        lottery lotto jackpot scratchcard scratchcards lotteryticket powerball gamble gambling bet betting casino
        poker paycheck paychecks payday pension pensions retirement retirementfund inheritance inherit inherited
        bills bill billsdue rentmoney payrent cantpayrent payrentthis afford affordable expensive spend spending
        spent overspending shopping splurge price prices cost costs insurance tax taxes taxrefund refund
        mortgageowed studentloan studentloans fees schoolfees petrol gasprices groceries electric electricity
        makeendsmeet endsmeet bonus tips allowance grand financially finances financial finance income newcar
        buyacar buycar buythecar newphone gold etf portfolio dividend dividends moneyluck paymeback paysmeback
        payback payitback paidback 401k cardgotdeclined declined cardwasdeclined supermarket outofthered inthered
        overdraft overdrawn goldnecklace necklace sellmycar sellmyring sellmygold pawn pawnshop pawned lentamate
        lentafriend mate quid pence 500quid grandowed iou luckynumbers luckynumber numbersforsaturday
        euromillions megamillions raffle scratchoff slots slotmachine jackpots horses horserace sportsbet parlay
        blackjack roulette dentist dentistbill boiler boilerbroke carrepair carbrokedown repair repairs
        brokefridge fridge washingmachine washer dryer vetbill vetbills hospitalbill medicalbills medicalbill
        medicaldebt collections collector debtcollector debtcollectors bailiff bailiffs foreclosure repossessed
        repo chapter7 creditscore score600 consolidation consolidate minimumpayment klarna afterpay paydayloan
        paydayloans foodbank foodstamps benefits universalcredit welfare stimulus unemploymentcheck childsupport
        childcarecosts daycarecosts nappies diapers formula schooluniform kidsshoes newshoes shoes handbag
        designer bag bags gucci prada louisvuitton chanel rolex clothes clothing wardrobe impulse impulsebuy
        impulsebuying shopaholic amazonorders amazonprime ebaybids sale sales discount coupon blackfriday iphone
        ipad macbook laptop newlaptop newtv tv console ps5 vacationmoney holidaymoney tripmoney flights tobuy
        treatmyself splurgeon tesla teslastock nvidia stockpicks stockmarket marketcrash sp500 indexfund
        indexfunds roth rothira ira isa bond bonds treasury daytrading daytrade trading forex hodl altcoin
        altcoins solana xrp memecoin rugpull scam scammed scammer scammers ponzi mlm pyramid inflation recession
        interestrate interestrates rentsohigh heatingbill gasbill waterbill phonebill subscriptions netflixsub
        paycut livingpaycheck paychecktopaycheck endofthemonth tillpayday untilpayday penniless skint brassic
        hardup strapped tightbudget pennypinching frugal thrift emergencyfund rainyday rainydayfund nestegg
        piggybank trustfund estate willandtestament moneytree financiallyfree financialfreedom retireearly fire
        passiveincome paythebills paymybills paybills payoff payitoff payofff paydown debtfree`,
      move: `
        moving movingout movingto moveout moveto movein movingin moveabroad movinghouse relocate relocating
        relocation house houses housing home homes newhome apartment apartments apt flat flats theapartment condo
        landlord landlords landlady tenant tenants rent renting rented rental rentals rentup raisingtherent lease
        leases signthislease renew evicted eviction mortgage mortgages realtor realestate estateagent buyahouse
        buyhouse sellthehouse sellmyhouse neighbor neighbors neighbour neighbours neighborhood neighbourhood
        upstairs downstairs roommateneeded needaplace aplace ownplace myownplace parentsbasement basement
        parentshouse liveabroad abroad overseas emigrate immigrate immigration visa greencard country countryside
        newcity city cities town suburbs bythesea spain italy france germany canada australia london newyork
        texas florida california japan korea livein liveby wheretolive whereshouldilive bestplacetolive direction
        north south east west renovate renovation furniture boxes packing unpacking mouldy moldy mold heating
        noise noisy loud homesick dampwalls damp brokenlift lift elevator 6thfloor floor floors whichfloor
        groundfloor topfloor basementflat cottage cabin farmhouse bungalow mansion villa studioapartment
        studioflat onebedroom twobedroom bedsit wales scotland ireland england manchester liverpool birmingham
        leeds brighton edinburgh dublin chicago boston seattle portland denver austin dallas houston miami
        atlanta phoenix lasvegas vegas losangeles sanfrancisco sandiego hawaii alaska colorado arizona oregon nyc
        newjersey brooklyn toronto vancouver montreal mexico portugal lisbon greece turkey dubai singapore
        thailand bali vietnam china hongkong taiwan india melbourne sydney newzealand paris berlin amsterdam
        netherlands switzerland sweden norway denmark finland poland vanisntcoming movingvan movingtruck movers
        uhaul boxeseverywhere unpack unpacked storageunit forwardingaddress feud housemate housemates flatmate
        flatmates flatshare houseshare roomshare sublet subletting couchsurfing deposit depositback
        securitydeposit holdingdeposit downpayment preapproved closingdate closing escrow offeronahouse
        offeraccepted outbid houseviewing viewing viewings openhouse listing listings zillow rightmove
        estateagents agentsays surveyor survey appraisal housingmarket houseprices propertyprices property
        properties plotofland land buildahouse building newbuild extensiononthehouse kitchenremodel remodel
        remodeling redecorate decorate paintthebedroom fengshui bedfacing bedface mirror frontdoor whichway
        lookslike facing sleepfacing haunted ghost ghostsinmyhouse ghosts spirits leaks leaking leak roof
        roofleaks plumbinginthehouse pests mice mouse rats cockroaches bedbugs ants parking parkingspace
        noisyneighbors noisyneighbours barkingdog dogbarking loudmusic partywall thinwalls movebackhome
        movebackin movebackwith movehome movingbackhome movingbackin livewithmyparents livingwithmyparents
        livewithparents liveonmyown livealone livingalone ownfrontdoor ownroom getmyown getmyownplace
        myownapartment myownhouse buymyfirsthome firsthome firsttimebuyer downsizing downsize carehome
        nursinghome assistedliving retirementhome retirementvillage bettercity bigcity smalltown thecity thesea
        ocean oceanside seaside coast mountains warmerweather somewherewarm somewhereelse somewherenew newplace
        newcountry newtown leavethecountry leavethiscountry leavethistown leavethiscity residency citizenship
        expat expats immigrant settledstatus workpermit embassy`,
      people: `
        friend friends friendship friendships bestfriend bff besties bestie coworkers colleague colleagues
        neighborsfeud mom moms mum mums mother mothers dad dads father fathers parent sister sisters brother
        brothers sibling siblings son sons daughter daughters grandma grandpa grandson granddaughter motherinlaw
        fatherinlaw sisterinlaw brotherinlaw daughterinlaw inlaw inlaws mil family families cousins aunt uncle
        niece nephew bully bullied bullying bullies leftout leavesmeout leavemeout excluded ignoredbyfriends
        ghosted ghosting gossip gossiping rumor rumors drama backstab backstabbed backstabber betrayed betrayal
        apologize apologise apology forgive forgiven forgiveness sorry sayanything toxicfriend fakefriends
        nofriends makefriends makingfriends eatalone lunchalone eatlunchalone sitalone introvert socially
        socialanxiety awkward shyaround party parties invited notinvited invite inviteme roommate roommates
        hateme hatesme hatesmyguts likedby peoplethink peoplethinkofme whattheythinkofme thinkofmeatwork trust
        whocanitrust cutoff cutoffmy madatme angryatme upsetwithme stopstalking speaktome notspeaking dontspeak
        talktome nobodycalls nobodyrings nobodytalks rude rudeto takescredit creditfor clique cliques groupchat
        teammates classmates everybodyleaves nobodytoldme toldmenothing wenttothebeach withoutme wentwithoutme
        allwentto didntinviteme didntinvite notonthelist sincethefuneral funeral hasntspoken hasntspokento
        spokento spokenin speakingtome sayno howtosayno saynoto needyneighbor neighborcomplains wrongname
        callsmebythewrongname callsme callsmenames namecalling slamsthedoor slamsthedooronme slamsdoors teenager
        teenagers teen teens myteen myteenager stepson stepdaughter stepmom stepmum stepdad stepfather stepmother
        stepkids halfsister halfbrother twin twins eldest youngest favouritechild favoritechild favorite
        favourite favouritism blacksheep mymates mates mymateslike mate pal pals buddy buddies evenlikeme
        dotheylikeme dopeoplelikeme likemeatall everyonehatesme everybodyhatesme nobodylikesme noonelikesme
        likedbynobody noonetalks noonetalkstome noonecalls nooneinvites nooneinvitedme nobodyinvites
        nobodyinvited nobodyinvitedme nobodycares noonecares nobodycame forgotmybirthday forgotmybday mybirthday
        birthdayparty babyshower reunionwithfamily familyreunion thanksgiving christmasdinner familydinner
        familygathering holidays inlawsfor inlawsare herparents hisparents hismom hismum hismother hersister
        hissister hisbrother hisdaughter hisson stepfamily nextdoor nextdoorneighbor nextdoorneighbour
        neighbordispute passiveaggressive sarcastic mean meanto meangirls snob snobby fake twofaced jealousfriend
        competitive compares comparesme comparing usesme usesmefor usingme takesadvantage takeadvantage
        walkedover doormat peoplepleaser peoplepleasing boundaries setboundaries setaboundary confront
        confrontation confronther confronthim argumentwithmysister argumentwithmybrother fightwithmymom
        fightwithmymum fightwithmydad fightwithmysister fightwithmybrother fightwithmybestfriend
        fightwithmyfriend falloutwith fellout felloutwith fallingout makepeace makeamends buildbridges peace
        holdsagrudge grudge grudges silenttreatmentfrom estranged nocontactwithmymother nocontactwithmydad
        speakagain leftonreadbymyfriend leftmeout leftmeonread unfriended unfriend kickedout kickedoutofthegroup
        groupofthree thirdwheel oddoneout outsider fitin fittingin belong makenewfriends newfriends newinschool
        newatschool newkid newgirl newguy eatslunchalone sitsalone lunchtable cafeteria recess playground
        playdate playdates othermoms othermums schoolgatemums pta momgroup mumgroup bookclub bridgeclub choir
        churchgroup clubmembers teammate captain coach bench benched crew popular unpopular weird weirdo nerd
        loser laughatme laughsatme laughedatme laughingatme makefunofme makesfunofme makingfunofme teases teased
        teasing mocked mocks humiliated embarrassed embarrassing disrespect disrespected disrespectful
        disrespects respectme respectsme interrupts interruptsme talksoverme ignoredatwork ignoredbymyteam`,
    },
    near: {
      reunion: `
        text texts texted texting hi bday birthday talked months miss missing regret again still left online
        closure apology message weeks ago dream dreaming memories`,
      newlove: `
        cute likes shy smile eyes talk meet convo super sweet dinner alone attractive age older younger taller
        tall charming funny gym beach club app profile mates`,
      marriage: 'parents approve years forever lifetime together white date family son daughter 30 35 40',
      breakup: `
        phone trust lie lied lies lying feel anymore kids cold fight ignoring talk bed happy unhappy touched
        months think stay cry crying car strange secrets secret hiding`,
      jobchange: 'tired hate hard tmrw staff industry role clue stuck 45 late keep leave email reply yet',
      exam: 'answers tmrw question cards sleep days kid brain memory',
      startup: 'idea start begin van open partner cousin quit job boss grandpas came',
      wealth: 'up down much month pay saturday quiet next sold',
      move: 'stay out area street sign bedroom room quiet van coming stuck view nature weather',
      people: 'alone lonely mad called ring christmas talk tell nicely name door wrong slam beach needy',
    },
  },
};
