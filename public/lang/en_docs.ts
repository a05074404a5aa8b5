/*
 * English text for the policy, terms, sources and credits screens, held as plain data with no
 * logic. Headed text has one shape throughout: a body is a list of sections, and in each section
 * the first string is the heading and the rest are its paragraphs or lines. Two sets of documents
 * share the keys privacy, terms and sources, one for a service that sells reports and one for a
 * free app with ads. The Korean module is imported for its types alone, so nothing from it loads
 * at run time; it only fixes the shape each export must have.
 */
import type * as ko from './ko_docs.ts';

/**
 * Words in braces are ordinary characters in quoted strings, not template slots, so the code that
 * displays them must replace {ai} and {contact}. {ai} follows "AI provider" with no space, in two
 * sections, so its replacement has to bring its own leading space or bracket. The figures under
 * sources can be checked: 24 terms times 204 years, first and last included, is 4,896, and 151
 * years of 365 days plus 37 leap days is 55,152. Terms quotes the same 151 years, so a new range
 * means changing both places.
 */
export const DOCS: typeof ko.DOCS = {
  privacy: {
    title: 'Privacy Policy',
    body: [
      [
        'What we collect',
        'A name or nickname, your gender, your birth date and time, your birthplace, and the topic you’re most curious about. They set up your chart and pick your readings, and that’s all. A nickname is fine, and so is an unknown time. When you order a paid report, we also ask for an email address.',
      ],
      [
        'Where it is kept',
        'On this phone, along with your journal, your chats, your orders, and your email address. We keep no copy, so we can’t bring any of it back if you remove the app or change phones.',
        'The phone app keeps a second copy on the same phone, in case the phone clears the app’s data to make room. Cloud backups leave it out.',
        'If you delete the person a report is about, the order keeps their name and birth details so that you can still read it.',
        'The camera is used only for face and palm reading, in Korean and Japanese. Those photos are read on your phone and never saved or sent to a server.',
      ],
      [
        'What passes through servers',
        'The music, the fairy’s voice, the pictures and fonts of reports, and the Saju book’s pages come from our server. If you didn’t get the app from a store, it also asks for the newest version when you open it. None of this sends your name or birth details, but the server may log an IP address and the time.',
        'When you pay (in Korean only, for now), the order number, product, and amount go to the payment provider and our payment-check server. The provider also gets your name, your email address, and a random customer number, and it alone handles your card.',
        'When you have a report emailed, the PDF, the address, and the order number go through our server and a mail server. The PDF shows a name and birth details. It isn’t kept afterward.',
        'A report on a personal concern, sold in Korean, asks our server by order number how many AI questions it has left. If you agree to AI answers, we pass these on to the AI provider{ai}: your question, the last four exchanges, your gender and age, your chart and its scores, and the report’s own answer. If you chose a partner, their gender, chart, and scores go too. Names and birth dates don’t, and the conversation is kept on your phone. The cat’s free chat uses no AI and answers on the phone.',
        'An invite link carries your name, gender, birth date, birthplace, and, if you choose, birth time. A result link carries two names and the scores. A gift link carries the recipient’s name and birth details with your name and message. Anyone who has a link can read what’s in it. Our server gets only a gift’s order number, when the gift is opened.',
        'Reading aloud is done by your phone’s own voice, and some phones send the text to the company behind that voice.',
      ],
      [
        'Ads',
        'The phone app shows ads from Google AdMob, which may use your advertising ID, your rough location, the ads you saw or tapped, and error reports. Where the law requires consent, you’re asked before any ad is loaded. Names, birth details, and photos never go to the ad side. You can reset the advertising ID in your phone’s settings.',
      ],
      [
        'How to delete',
        'Go to More and tap “Delete all saved data.” It’s gone right away, your reports and the copy included. If a payment is unfinished, that one order stays so that it can be confirmed. Removing the app deletes that, too.',
      ],
      [
        'Service providers',
        'Google (AdMob) serves the ads and asks for your consent to them. A payment provider handles payments, a mail service sends reports, and an AI provider{ai} writes answers for those who agree. Any company not named here will be before sales officially begin.',
      ],
      ['Contact', '{contact}'],
    ],
    note: 'Draft of November 9, 2026. Before the official launch, a lawyer will review it and we’ll add the seller’s details.',
  },

  terms: {
    title: 'Terms of Use',
    body: [
      [
        'What this service is',
        'An app that reads your fortune and your Four Pillars from your birth date. It’s meant for fun and self-reflection. It can’t replace a doctor, a lawyer, or a financial adviser. Take the serious decisions to them.',
      ],
      [
        'Calculation',
        'We compute the calendar ourselves, from astronomical theory. We worked out the solar terms by two theories and compared 151 years of lunar dates with another calendar, day by day. The results are under “How we calculate · data sources.”',
      ],
      [
        'Paid reports',
        'For now, you can pay only in the Korean version. Once your payment is confirmed, you can read your report in the app right away, and save or share it as a PDF.',
      ],
      [
        'Cancellation & refunds',
        'Your report opens as soon as you pay. From then on, the law may limit refunds for digital content; the payment screen says so before you pay. If a report doesn’t open, you get all your money back.',
      ],
      ['Seller information', 'We’ll list the seller’s name, address, and registration here at launch.'],
    ],
    note: 'Draft of November 7, 2026. A lawyer will review it before the official launch.',
  },

  sources: {
    title: 'How we calculate · data sources',
    body: [
      [
        '24 solar terms · Sun, Moon and planets',
        'We worked out 4,896 solar terms, from 1898 to 2101, to the second with the planetary theory VSOP87. Run through Moshier’s theory, none of them moved by more than 1.9 seconds. In a birth chart, the Sun, Moon, and planets are placed by the program Astronomy Engine.',
      ],
      [
        'Lunar calendar · leap months',
        'We compared 55,152 days, from 1900 to 2050, with Unicode’s Korean calendar. Only one month of 2017 differed, by a day. Its new moon came two minutes before midnight.',
      ],
      [
        'Korean standard time · daylight saving',
        'Clock changes come from the IANA time zone database, edition 2025b. It knows when Korea moved its standard time (1908–1911 and 1954–1961) and when it had daylight saving, between 1948 and 1988.',
      ],
      [
        'Birthplace coordinates',
        'Korean districts are placed by their center, taken from the boundaries of Statistics Korea. Japanese places come from GeoNames. Elsewhere, we use the coordinates of the city you pick.',
      ],
      [
        'Reading rules',
        'The ten gods, clashes, and combinations follow the classic Ziping school. The words are our own.',
      ],
      [
        'Scientific limits',
        'An accurate calculation is not the same as an accurate prediction. The predictive power of fortune-telling has never been scientifically confirmed.',
      ],
    ],
    note: 'The detailed rules and comparison tables are kept with the calendar engine.',
  },
};

/**
 * Entries here have no title, and sources has only a note, so a screen built from this object must
 * take those parts from elsewhere; DOCS holds both under the same keys. The wording describes a
 * free app with ads and leaves out payments, emailed reports, gift links and AI answers. The ads,
 * camera, backup copy and read-aloud statements also appear in DOCS.privacy, so a change in what
 * the app does has to be made in both. {contact} occurs in privacy and again in terms, and {web}
 * sits inside the privacy note, so notes need the same replacement step as bodies.
 */
export const DOCS_STORE: typeof ko.DOCS_STORE = {
  privacy: {
    body: [
      [
        'At a glance',
        'There’s nothing to sign up for. What your chart is made from stays on your phone and never goes to our servers.',
      ],
      [
        'Kept only on your phone',
        'Your details and those of the people you’ve saved, your journal and chats, your check-ins with the fairy, the cards you drew, your visits and beans, and your settings. We can’t see any of it.',
        'A second copy stays on the same phone, in case the phone clears the app’s data to make room. Cloud backups leave it out, and it’s deleted along with the rest.',
      ],
      [
        'Camera (face & palm reading)',
        'Offered in Korean and Japanese only. The app asks for the camera on that screen and uses it nowhere else. A photo you take or pick is read on your phone, by a program that comes with the app. It’s never saved or sent to a server, and it’s gone when you leave the screen. You choose whether a picture you share includes it.',
      ],
      ['Notifications', 'Your phone schedules them by itself. No server holds anything that could send you one.'],
      [
        'Sharing and invite links',
        'What you share goes only to the app you pick. An invite link carries your name, gender, birth date, and birthplace, and your birth time only if you include it. A result link carries just the two names and the scores. Anyone who has a link can read what’s in it. Our servers don’t receive or store any of it.',
      ],
      [
        'Ads',
        'The app shows ads from Google AdMob, which may use your advertising ID, your rough location, the ads you saw or tapped, and error reports. Where the law requires consent, you’re asked before any ad is loaded. Names, birth details, and photos never go to the ad side. You can reset the advertising ID in your phone’s settings.',
      ],
      [
        'Servers and access logs',
        'The music and the fairy’s voice come from our server. If you didn’t get the app from a store, it also asks for the newest version when you open it. It sends no name or birth details, but the server may log an IP address and the time.',
        'Reading aloud is done by your phone’s own voice, and some phones send the text to the company behind that voice.',
      ],
      [
        'How to delete',
        'Go to More and tap “Delete all saved data,” or remove the app. We store nothing on a server, so there’s nothing else to ask for.',
      ],
      ['Contact', '{contact}'],
    ],
    note: 'In effect from November 19, 2026. Operator: Velmo. Full policy: {web}/privacy',
  },
  terms: {
    body: [
      [
        'Nature of the service',
        'An app that reads your fortune and your Four Pillars from your birth date. It’s meant for fun and self-reflection. It can’t replace a doctor, a lawyer, or a financial adviser. Take the serious decisions to them.',
      ],
      [
        'Calculation',
        'The calendar is computed from astronomical theory and compared with other sources. Even so, an accurate calculation is not an accurate fortune.',
      ],
      [
        'Price',
        'Everything is free, and the app shows ads: a banner above the tabs, and now and then a full-screen ad after a reading. In the cat’s chat (Korean and Japanese), a video ad brings more full answers once the day’s three are used.',
      ],
      [
        'Saved information',
        'It lives on your phone only, and goes when you remove the app or change phones. Copy out anything you’d hate to lose.',
      ],
      [
        'Face & palm reading',
        'Offered in Korean and Japanese only. It measures a photo and shows what the old readers made of such a face or hand, for fun. Its scores say nothing about real income, lifespan, or health. Ask before you use someone else’s photo.',
      ],
      ['Contact', '{contact}'],
    ],
    note: 'In effect from November 19, 2026.',
  },
  sources: {
    note: 'The comparisons and the whole story are on your chart’s screen, under “Why our calculation is more precise.”',
  },
};

/**
 * Sections follow the same rule as the documents above: heading first, then one string per line.
 * Software is split by licence, with each line ending in the licence that covers every package
 * named before it. A new package therefore joins the line with its licence, or gets a line of its
 * own. The Mozilla entry also says where the source code can be found, and that pointer should
 * stay with it. The key licences keeps its spelling because the Korean type sets it, although the
 * visible text uses the American form.
 */
export const CREDITS: typeof ko.CREDITS = {
  title: 'With thanks to',
  body: [
    ['Places in Korea', 'Statistics Korea (SGIS), district boundaries 2018, KOGL type 1'],
    ['Places in Japan', 'GeoNames (geonames.org), CC BY 4.0, rounded'],
    ['Fonts', 'Pretendard, Nanum Myeongjo, Noto Serif KR, and Noto Serif JP · SIL Open Font License 1.1'],
    [
      'Software',
      'Capacitor and its plugins, Capacitor Community AdMob, Text to Speech, html2canvas-pro, and Astronomy Engine · MIT License',
      'Capacitor Synapse · ISC License',
      'Capgo Capacitor Updater · Mozilla Public License 2.0 · source code at github.com/Cap-go/capacitor-updater',
    ],
    ['Finding faces and hands', 'MediaPipe Face Mesh and MediaPipe Hands · Apache License 2.0'],
  ],
  licences: 'Read the full licenses',
};
