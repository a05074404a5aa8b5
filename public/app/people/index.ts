/*
 * Connects the people feature to the shell by mapping names in routes and markup to handlers. The
 * edit form shows how they meet: its id pf leads to savePerson under forms and to formChanged
 * under changes, its data-del button to deletePerson under attrs, and its data-act buttons to the
 * entries in acts.
 */
import { TESTM } from '../shell/build.ts';
import './look.css';
import type { Owner, View } from '../shell/owner.ts';
import { deletePerson, formChanged, savePerson, settleForm, vPerson } from './form.ts';
import { pickPerson, vPeople } from './list.ts';
import { pickDate, pickTime, pickUnknownTime, sjPick, switchCalendar, wizPick } from './pick.ts';
import { curCity, pickCity, regionSheet } from './place.ts';
import { vWiz } from './steps.ts';
import {
  endWiz,
  leaveTo,
  showDone,
  startNext,
  startWiz,
  wizBack,
  wizChoose,
  wizDemo,
  wizLater,
  wizNext,
  wizPrev,
} from './wizard.ts';

/**
 * Asks for the current city at each click, so the sheet opens on the latest choice.
 */
const openPlaces = () => regionSheet(curCity());

/** Without an id, the questions about somebody new. */
const vAnyPerson: View = id => {
  // Both a missing id and "new" start the questions; startNext has to come before vWiz draws them.
  if (id && id !== 'new') return vPerson(id);
  startNext();
  return vWiz();
};

export const people: Owner = {
  routes: {
    wiz: { view: vWiz, open: true },
    people: { view: vPeople, tab: 'more' },
    person: { view: vAnyPerson, tab: 'more', open: true },
  },
  attrs: {
    wz: wizChoose,
    sido: name => regionSheet(curCity(), name),
    city: pickCity,
    pick: pickPerson,
    del: deletePerson,
  },
  acts: {
    wznext: wizNext,
    wzprev: wizPrev,
    wzlater: wizLater,
    wizend(_, link, event) {
      // Stops the link's own jump, so that leaveTo decides on the move; it gets the route without
      // "#", as "people" from "#people".
      event.preventDefault();
      leaveTo((link as HTMLAnchorElement).hash.slice(1));
    },
    newme: () => startWiz('me'),
    demo: wizDemo,
    pickdate: () => wizPick('date'),
    picktime: () => wizPick('time'),
    pkdate: pickDate,
    pktime: pickTime,
    pktimeunk: pickUnknownTime,
    // The block's index is text in data-i, so "3" becomes 3 here.
    sj: (_, button) => sjPick(Number(button.dataset.i)),
    pickplace: openPlaces,
    pickplacef: openPlaces,
  },
  forms: { wzform: wizNext, pf: savePerson },
  changes: { pf: formChanged, wzcal: ({ value }) => switchCalendar(value) },
  whole: { 10: settleForm },
  wiped: endWiz,
  back: wizBack,
  start() {
    if (TESTM()) Object.assign(globalThis, { __wizDone: showDone });
  },
};
