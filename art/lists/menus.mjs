// The tiles of the home screen and of the all-fortunes menu.
import * as animals from '../drawings/menu/animals.mjs';
import * as books from '../drawings/menu/books.mjs';
import * as calendars from '../drawings/menu/calendars.mjs';
import * as cards from '../drawings/menu/cards.mjs';
import * as fairyhouse from '../drawings/menu/fairyhouse.mjs';
import * as goods from '../drawings/menu/goods.mjs';
import * as hearts from '../drawings/menu/hearts.mjs';
import * as papers from '../drawings/menu/papers.mjs';
import * as paths from '../drawings/menu/paths.mjs';
import * as people from '../drawings/menu/people.mjs';
import * as sky from '../drawings/menu/sky.mjs';
import * as targets from '../drawings/menu/targets.mjs';
import * as wheels from '../drawings/menu/wheels.mjs';
import { menu, quick } from './make.mjs';

export const menus = [
  quick('today', sky.todaysBall), quick('saju', papers.pillars), quick('tarot', cards.fan), quick('tti', animals.pair),
  quick('love', hearts.tied), quick('match', hearts.joined), quick('money', goods.spill), quick('career', goods.office),
  quick('astro', sky.planet), quick('reading', people.palmReading),

  menu('cards3', cards.threeHours), menu('tarot', cards.single), menu('ask', cards.answer),
  menu('calendar', calendars.moonMonth), menu('destiny', calendars.goldenDay), menu('month', calendars.newMoon), menu('kaiun', calendars.luckyDay),
  menu('premium', books.gemReport), menu('rpt_match', books.heartReport), menu('rpt_newyear', books.giftReport), menu('tojeong', books.almanac),
  menu('journal', books.diary), menu('learn', books.sprout), menu('dangsaju', books.pictureBook), menu('study', books.exam), menu('zodiac', books.album),
  menu('natal', wheels.natal), menu('astroyear', wheels.yearOfSigns), menu('synastry', wheels.twoCharts), menu('oheng', wheels.fiveElements),
  menu('year', wheels.seasons), menu('tenchu', wheels.voidFields), menu('lucky', wheels.luckyWheel), menu('timemachine', wheels.hours),
  menu('direction', wheels.homeRose), menu('jami', wheels.poleStar), menu('kyusei', wheels.nineStars),
  menu('star', sky.ladle), menu('starmatch', sky.tiedStars), menu('big3', sky.risingThree), menu('tomorrow', sky.fivePeaks), menu('transit', sky.orrery),
  menu('level', paths.steps), menu('lifegraph', paths.lifeLine), menu('lifenum', paths.numberStones), menu('turning', paths.fork),
  menu('travel', paths.journey),
  menu('name', papers.writing), menu('namematch', papers.tiedNames), menu('naming', papers.blankTag), menu('samjae', papers.hawkCharm),
  menu('iching', papers.sixLines), menu('astromission', papers.starTasks), menu('astroai', sky.stargazer),
  menu('condition', goods.tea), menu('dream', goods.dream), menu('business', goods.shop), menu('sonday', goods.movingDay), menu('bio', goods.waves),
  menu('family', people.oneRoof), menu('friends', people.ringOfFriends), menu('people', people.talk), menu('face', people.faceAndPalm),

  ...[people.beaming, people.content, people.plain, people.downcast, people.crying].map((draw, i) => menu(`mood${i}`, draw, 144)),
  menu('hit_yes', targets.right, 144), menu('hit_half', targets.half, 144), menu('hit_no', targets.missed, 144), menu('hit_badge', targets.medal, 264),
  menu('fy_hi', people.wave, 144), menu('fy_candy', fairyhouse.candy, 144), menu('fy_alarm', fairyhouse.alarm, 144),
];
