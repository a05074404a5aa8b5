/** Id, province or region, place, longitude in degrees east, latitude in degrees north. */
export type RegionRow = readonly [id: string, region: string, place: string, lon: number, lat: number];
