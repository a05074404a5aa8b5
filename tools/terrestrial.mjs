const LEAP_SECONDS = [
  ...['1972-07', '1973-01', '1974-01', '1975-01', '1976-01', '1977-01', '1978-01', '1979-01', '1980-01'],
  ...['1981-07', '1982-07', '1983-07', '1985-07', '1988-01', '1990-01', '1991-01', '1992-07', '1993-07'],
  ...['1994-07', '1996-01', '1997-07', '1999-01', '2006-01', '2009-01', '2012-07', '2015-07', '2017-01'],
].map(month => Date.parse(`${month}-01T00:00:00Z`) / 1000);

/** Unix second to terrestrial time; before 1972 with the difference that held then. */
export const terrestrial = utc => utc + 42.184 + LEAP_SECONDS.filter(leap => leap <= utc).length;
