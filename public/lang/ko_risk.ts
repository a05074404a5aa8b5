/** Words of a wish to die that are looked for in the English app too, where many write Korean. */
export const GRAVEST = ['죽고 싶', '자살'];
