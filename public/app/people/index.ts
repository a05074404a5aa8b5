import { TESTM } from '../shell/build.ts';
import { screenWhole } from '../shell/opening.ts';
import type { Owner } from '../shell/owner.ts';
import { $ } from '../shell/page.ts';
import { deletePerson, formChanged, savePerson, settleForm, vPerson } from './form.ts';
import { pickPerson, vPeople } from './list.ts';
import { pickDate, pickTime, pickUnknownTime, sjPick, switchCalendar, wizPick } from './pick.ts';
import { curCity, pickCity, regionSheet } from './place.ts';
import { vWiz } from './steps.ts';
import {
  endWiz,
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

const openPlaces = () => regionSheet(curCity());

export const people: Owner = {
  routes: {
    wiz: vWiz,
    people: vPeople,
    person(id) {
      if (id && id !== 'new') return vPerson(id);
      startNext();
      return vWiz();
    },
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
    wizend: endWiz,
    newme: () => startWiz('me'),
    demo: wizDemo,
    pickdate: () => wizPick('date'),
    picktime: () => wizPick('time'),
    pkdate: pickDate,
    pktime: pickTime,
    pktimeunk: pickUnknownTime,
    sj: (_, button) => sjPick(Number(button.dataset.i)),
    pickplace: openPlaces,
    pickplacef: openPlaces,
  },
  forms: { wzform: wizNext, pf: savePerson },
  changes: { pf: formChanged, wzcal: ({ value }) => switchCalendar(value) },
  drawn(route, last) {
    screenWhole().then(settleForm);
    // Where there is only a name to type, one can begin at once.
    if (route !== last) $('#wzname')?.focus({ preventScroll: true });
  },
  back: wizBack,
  start() {
    if (TESTM()) Object.assign(globalThis, { __wizDone: showDone });
  },
};
