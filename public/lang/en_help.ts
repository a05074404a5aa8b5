import type * as ko from './ko_help.ts';

export const HELP: typeof ko.HELP = [
  {
    words: 'suicid killmyself killingmyself wanttodie wannadie endmylife selfharm hurtmyself dontwanttolive',
    starts: '',
    text: 'That sounds very hard, and it’s good that you said it. Talking to a person comes before any reading. In the US and Canada, 988 answers day and night. Elsewhere, call your local emergency number.',
    lines: [['Crisis line', '988']],
  },
  {
    words: 'violence violent hitsme threatensme threatenedme',
    starts: 'abus stalk',
    text: 'Violence and threats are never your fault, and your safety comes before any reading. In the US, the domestic violence hotline answers day and night. If you’re in danger now, call your local emergency number.',
    lines: [['US hotline', '1-800-799-7233']],
  },
];
