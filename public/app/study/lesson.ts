import { type Html, html, later, raw } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { L } from '../shell/language.ts';
import type { View } from '../shell/owner.ts';
import { show } from '../shell/page.ts';
import { disc } from '../shell/parts.ts';
import { sajuOf, someone } from '../shell/person.ts';
import { vLearn } from './course.ts';
import { LEARN_EXTRA } from './extras.ts';
import { learn } from './texts.ts';

type Lesson = ReturnType<typeof learn>['LESSONS'][number];

/** One lesson beside the person's own chart; the list of all when the key names none. */
export const vLesson: View = key => {
  const texts = learn();
  const { LESSONS } = texts;
  const place = LESSONS.findIndex(lesson => lesson.key === key);
  const lesson = LESSONS[place];
  if (!lesson) return vLearn();
  return {
    back: 'learn',
    title: L.LEARN.title,
    html: html`<article class="card lesson"><small>${texts.no(place + 1)} / ${LESSONS.length}</small>
        <h2>${lesson.title}</h2><p class="meta">${lesson.sub}</p>${lesson.body.map(text => html`<p>${raw(text)}</p>`)}</article>
      ${later(() => [extraCards(lesson), quizCard(lesson, place), steps(place), disc()])}`,
  };
};

function extraCards({ key }: Lesson): Html {
  const person = someone();
  const { table, mine } = LEARN_EXTRA[key](person, sajuOf(person));
  const title = person.example ? learn().example : learn().mine(person.name);
  return html`${table}<section class="card mine"><h2>${title}</h2>${mine}</section>`;
}

function steps(place: number): Html {
  const { LESSONS, prev, toList, doneNext, doneLast } = learn();
  const before = LESSONS[place - 1];
  return html`<div class="steps"><a class="btn ghost" href="#learn${before && `-${before.key}`}">${before ? prev : toList}</a>
    <button class="btn" data-learndone="${LESSONS[place]!.key}">${LESSONS[place + 1] ? doneNext : doneLast}</button></div>`;
}

/* --- its questions: nothing of them is kept --- */

/** Each lesson begins with another answer, since the right one is second in most lists. */
function quizCard({ key, quiz }: Lesson, place: number): Html {
  return html`<section class="card quiz"><h2>${ic('light_bulb', 'xs')}${learn().quiz}</h2>${quiz.map(({ q, a }, i) => {
    const first = place % a.length;
    const answers = a.map((answer, j) => html`<button data-quiz="${key}:${i}:${j}">${answer}</button>`);
    return html`<div class="ask"><h3>Q${i + 1}. ${q}</h3>${answers.slice(first)}${answers.slice(0, first)}<p role="status"></p></div>`;
  })}</section>`;
}

export function quizPick(value: string, button: HTMLElement): void {
  const { LESSONS, right, wrong, answer } = learn();
  const [key, question] = value.split(':');
  const { a, ok } = LESSONS.find(lesson => lesson.key === key)!.quiz[Number(question)]!;
  const rightOne = `${key}:${question}:${ok}`;
  const good = value === rightOne;
  const block = button.parentElement!;
  for (const option of block.querySelectorAll('button')) {
    option.disabled = true;
    if (option.dataset.quiz === rightOne) option.className = 'right wood';
    else if (option === button) option.className = 'miss fire';
  }
  const result = block.querySelector('p')!;
  result.className = good ? 'good wood' : 'bad fire';
  show(result, good ? html`<b>${right}</b>` : html`<b>${wrong}</b> ${answer(a[ok])}`);
}
