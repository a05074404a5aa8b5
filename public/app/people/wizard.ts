import { leaveApp } from '../shell/back.ts';
import { L, UI } from '../shell/language.ts';
import { $ } from '../shell/page.ts';
import { active } from '../shell/person.ts';
import { defaultPlace } from '../shell/places.ts';
import { currentRoute, go, goOn, render, replaceRoute } from '../shell/router.ts';
import { toast } from '../shell/sheet.ts';
import { commit, data, type PersonRecord, saveData } from '../shell/state.ts';
import { freshId } from './check.ts';

// The first questions: one to a screen, for the user ("me") and for everybody who is added later ("other").

export const STEPS = {
  me: ['interest', 'name', 'gender', 'birth', 'time', 'place', 'done'],
  other: ['name', 'rel', 'gender', 'birth', 'time', 'place', 'done'],
} as const;
export type Step = (typeof STEPS)[keyof typeof STEPS][number];

/** A person in the making. The date is complete once it has a year. */
export interface WizardDraft extends Omit<PersonRecord, 'id' | 'y'> {
  y: number | null;
}

export interface Wizard {
  kind: keyof typeof STEPS;
  /** Index of the current step. */
  i: number;
  draft: WizardDraft;
  /** The time question has an answer, be it "unknown". */
  timeSet: boolean;
  savedId?: string;
}

/** Lives in memory only; none while nobody is being entered. */
export let wiz: Wizard | null = null;

export function startWiz(kind: Wizard['kind']): Wizard {
  const draft: WizardDraft = {
    name: '',
    rel: kind === 'me' ? 'me' : 'family',
    gender: '',
    calendar: 'solar',
    leap: false,
    y: null,
    m: 1,
    d: 1,
    h: 9,
    mi: 0,
    timeUnknown: true,
    timeApprox: null,
    city: defaultPlace(),
    interest: null,
  };
  wiz = { kind, i: 0, draft, timeSet: false };
  return wiz;
}

/** New questions: about the user first, then about others. */
export const startNext = (): Wizard => startWiz(data.people.length ? 'other' : 'me');

export const wizard = (): Wizard => wiz ?? startNext();

export const endWiz = (): void => {
  wiz = null;
};

export const stepOf = ({ kind, i }: Wizard): Step => STEPS[kind][i]!;

/** The wizard, if it is what the screen shows. */
export const wizOnScreen = (): Wizard | null => ($('.wz') ? wiz : null);

/* --- forth --- */

/** What the current step still lacks, in words for the user. */
function missing(step: Step, draft: WizardDraft): string | false {
  if (step === 'name') return !draft.name && L.WIZ.needName;
  if (step === 'gender') return !draft.gender && UI.form.gender;
  return step === 'birth' && draft.y === null && L.WIZ.needDate;
}

/** The name is the only answer that is typed; it is taken over when its step is left. */
function keepName({ draft }: Wizard): void {
  draft.name = $<HTMLInputElement>('#wzname')?.value.trim() ?? draft.name;
}

export function wizNext(): void {
  if (!wiz) return;
  keepName(wiz);
  const lack = missing(stepOf(wiz), wiz.draft);
  if (lack) {
    toast(lack);
    $('#wzname')?.focus();
    return;
  }
  if (stepOf(wiz) !== 'place' || save(wiz)) turn(wiz, 1);
}

/** A tapped card answers its question and moves on. */
export function wizChoose(value: string): void {
  if (!wiz) return;
  Object.assign(wiz.draft, { [stepOf(wiz)]: value });
  wizNext();
}

function turn(wizard: Wizard, by: number): void {
  wizard.i += by;
  // From here on the questions have an address of their own, which still shows them once somebody is saved.
  if (currentRoute() !== 'wiz') replaceRoute('wiz');
  render();
  scrollTo(0, 0);
  ($('#wzname') ?? $('.wz h1'))?.focus({ preventScroll: true });
}

function save(wizard: Wizard): boolean {
  const { draft, kind } = wizard;
  const id = freshId();
  wizard.savedId = id;
  return commit(() => {
    data.people.push({ id, ...draft, y: draft.y! });
    if (!data.active || data.demo || kind === 'me') data.active = id;
    data.demo = false;
  });
}

/** Shows the last step for whoever is active, so that a test tool needn't answer the questions. */
export function showDone(): string {
  const person = active();
  if (!person) return 'no person';
  const wizard = startWiz('me');
  wizard.savedId = person.id;
  turn(wizard, STEPS.me.length - 1);
  return 'wiz done';
}

/* --- back and away --- */

/** Whoever goes back from there doesn't find the questions again, and empty. */
export function leaveTo(route: string): void {
  endWiz();
  goOn(route);
}

const showExample = (): void => {
  data.demo = true;
  saveData();
};

export function wizPrev(): void {
  if (!wiz) return;
  keepName(wiz);
  if (wiz.i > STEPS[wiz.kind].indexOf('name')) turn(wiz, -1);
  else if (wiz.kind === 'me' && !data.people.length) turn(wiz, -wiz.i);
  else leaveTo(data.people.length ? 'people' : 'home');
}

export function wizLater(): void {
  const first = wiz?.kind === 'me' && !data.people.length;
  if (first) showExample();
  leaveTo(first ? 'home' : 'people');
}

/** A look round with the example person; the questions wait. */
export function wizDemo(): void {
  showExample();
  go('home');
}

/** The phone's back button. */
export function wizBack(): boolean {
  const wizard = wizOnScreen();
  if (!wizard) return false;
  const step = stepOf(wizard);
  if (step === 'done') leaveTo('home');
  else if (step === 'interest' && !data.people.length) leaveApp();
  else wizPrev();
  return true;
}
