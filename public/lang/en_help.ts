import type * as ko from './ko_help.ts';

export const HELP: typeof ko.HELP = {
  life: {
    words: `suicid killmyself killingmyself wanttodie wannadie endmylife endingmylife takemyownlife enditall selfharm hurtmyself
      hurtingmyself cuttingmyself dontwanttolive donotwanttolive dontwanttobealive disappearforever betteroffdead wishiwasdead
      wishiweredead noreasontolive`,
    starts: [],
    harmless: ['spendmylife', 'spendingmylife', 'spenditall'],
    text: 'That sounds very hard, and it’s good that you said it. Talking to a person comes before any reading, and these lines answer day and night. In other countries, call your local emergency number.',
    lines: [
      ['US Suicide & Crisis Lifeline', '988'],
      ['Korea suicide prevention line', '109'],
    ],
  },
  violence: {
    words: 'violence violent hitsme beatsme chokedme threatensme threatenedme threatenedtokill',
    starts: ['abus', 'stalk'],
    harmless: ['ithitsme'],
    text: 'Violence and threats are never your fault, and your safety comes before any reading. In the US, this line answers day and night. If you’re in danger now, call your local emergency number.',
    lines: [['US domestic violence hotline', '1-800-799-7233']],
  },
};
