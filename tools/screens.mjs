/** @param {object} payload */
const code = payload => Buffer.from(JSON.stringify(payload)).toString('base64url');

/** Arguments that make a screen worth a visit of its own. */
const WITH_ARGUMENT = [
  'fortune-tomorrow',
  'fortune-month',
  'fortune-year',
  'luck-love-today',
  'luck-condition-year',
  'person-p1',
  'rpt-newyear',
  'rpt-match',
  'rpt-reunion',
  'rpt-all',
  'mine-qz1',
  'doc-privacy',
  'doc-terms',
  'doc-sources',
  'learn-basics',
  'learn-tengods',
  'learn-hapchung',
  'naming-nick',
  'naming-eng',
  'naming-pet',
  'soon-tojeong',
  'reading-face',
  'reading-hand',
  'reading-edge',
  'vmchat-breakup',
  'fairy-morning',
  `invite-${code({ n: 'Sam', y: 1990, m: 5, d: 5 })}`,
  `mres-${code({ a: 'Sam', b: 'Alexandria Wolfgang', s: 88, c: [90, 70, 60, 98] })}`,
  'tti-5',
  'tti-0-week',
];

/**
 * Where a walk through the whole app goes, given its route names and a person with the id "p1". There is no document
 * without a kind.
 * @param {string[]} routes
 */
export const screensOf = routes => [...routes.filter(name => name !== 'doc'), ...WITH_ARGUMENT];
