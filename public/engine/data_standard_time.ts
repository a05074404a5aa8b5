/**
 * Standard time of the birthplace zones since 1898: Unix second from which it holds, seconds east of UTC without
 * daylight saving. From the IANA time-zone database 2025b; the platform tells only the offset in force.
 */
export const STANDARD_TIME: Readonly<Record<string, readonly (readonly [from: number, offset: number])[]>> = {
  'Asia/Tokyo': [[-Infinity, 32400]],
  'Asia/Shanghai': [
    [-Infinity, 29143],
    [-2177481943, 28800],
  ],
  'Asia/Hong_Kong': [
    [-Infinity, 27402],
    [-2056690800, 28800],
    [-884248200, 32400],
    [-761209200, 28800],
  ],
  'Asia/Taipei': [
    [-Infinity, 28800],
    [-1017820800, 32400],
    [-766224000, 28800],
  ],
  'Asia/Bangkok': [
    [-Infinity, 24124],
    [-1570084924, 25200],
  ],
  'Asia/Singapore': [
    [-Infinity, 24925],
    [-2038200925, 25200],
    [-1073028000, 26400],
    [-894180000, 27000],
    [-879665400, 32400],
    [-767005200, 27000],
    [378662400, 28800],
  ],
  'Asia/Kuala_Lumpur': [
    [-Infinity, 24925],
    [-2038200925, 25200],
    [-1073028000, 26400],
    [-894180000, 27000],
    [-879665400, 32400],
    [-767005200, 27000],
    [378662400, 28800],
  ],
  'Asia/Manila': [
    [-Infinity, 29032],
    [-2219083200, 28800],
    [-880016400, 32400],
    [-783594000, 28800],
  ],
  'Pacific/Honolulu': [
    [-Infinity, -37800],
    [-712150200, -36000],
  ],
  'America/Los_Angeles': [[-Infinity, -28800]],
  'America/Chicago': [
    [-Infinity, -21600],
    [-1067788800, -18000],
    [-1045414800, -21600],
  ],
  'America/New_York': [[-Infinity, -18000]],
  'America/Toronto': [[-Infinity, -18000]],
  'America/Vancouver': [[-Infinity, -28800]],
  'America/Sao_Paulo': [
    [-Infinity, -11188],
    [-1767214412, -10800],
  ],
  'Europe/London': [
    [-Infinity, 0],
    [-37242000, 3600],
    [57722400, 0],
  ],
  'Europe/Paris': [
    [-Infinity, 561],
    [-1855958961, 0],
    [-932436000, 3600],
    [-800071200, 0],
    [-766623600, 3600],
  ],
  'Australia/Sydney': [[-Infinity, 36000]],
  'Australia/Melbourne': [[-Infinity, 36000]],
  'Pacific/Auckland': [
    [-Infinity, 41400],
    [-757425600, 43200],
  ],
};
