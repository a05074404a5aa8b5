// The device's voice should sound like the guide fairy. Platforms tell a voice's sex only by its name, if at all.

interface Voice {
  name: string;
  lang: string;
  voiceURI: string;
}

export const MANNER = { rate: 0.98, pitch: 1.2 };

const speaking = <V extends Voice>(voices: readonly V[], tag: string): V[] =>
  voices.filter(({ lang }) => lang.toLowerCase().startsWith(tag.slice(0, 2)));

/** The voice's place in the phone's list; none leaves the choice to the phone. */
export function razeVoiceIdx(voices: readonly Voice[], tag: string): number | undefined {
  const own = speaking(voices, tag);
  const named = ({ name, voiceURI }: Voice): string => `${name} ${voiceURI}`;
  const voice =
    own.find(one => /ism|kob|female|여성|여자|女性|f0/i.test(named(one))) ??
    own.find(one => !/koc|kod|male|남성|남자/i.test(named(one))) ??
    own[0];
  return voice && voices.indexOf(voice);
}

export function browserVoice<V extends Voice>(voices: readonly V[], tag: string): V | undefined {
  const own = speaking(voices, tag);
  const female = /female|여|Heami|SunHi|Yuna|Nanami|Kyoko|Haruka|Ayumi|Jenny|Aria|Samantha/i;
  return own.find(({ name }) => female.test(name)) ?? own[0];
}
