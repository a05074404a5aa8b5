/*
 * Turns clicks, changes and submitted forms into the actions that the owners have registered. Each
 * factory gathers its table once, when it is called, so later additions to the owners' tables may
 * not be seen. The listeners look up the action and leave running it to `carryOut`.
 */
import { UI } from './language.ts';
import { joined } from './owner.ts';
import { toast } from './sheet.ts';

/** An action that fails, at once or later, says so. */
async function carryOut(action: () => unknown): Promise<void> {
  try {
    await action();
  } catch (error) {
    console.error(error);
    toast(navigator.onLine ? UI.failTitle : UI.offline);
  }
}

/** The click listener of the page: the nearest control's own action decides. Beside `data-act` other attributes only carry facts. */
export function clickHandler(): (event: Event) => void {
  const attrs = joined(owner => owner.attrs);
  const acts = joined(owner => owner.acts);
  const selector = ['act', ...attrs.keys()].map(name => `[data-${name}]`).join();
  return event => {
    const control = (event.target as Element).closest<HTMLElement>(selector);
    if (!control) return;
    const { act } = control.dataset;
    // `data-act` wins over the other attributes. With `data-act="close"` the value 'close' is
    // looked up among the acts; without it, the first registered attribute found on the control
    // names the action and its content is the value.
    const attr = act === undefined && [...attrs.keys()].find(name => name in control.dataset);
    const value = attr ? control.dataset[attr]! : act!;
    const tap = attr ? attrs.get(attr) : acts.get(value);
    carryOut(() => tap?.(value, control, event));
  };
}

export function changeHandler(): (event: Event) => void {
  const changes = joined(owner => owner.changes);
  return event => {
    const field = event.target as HTMLInputElement;
    // The form's id goes before the field's name, and that before the field's own id; the first
    // with a registered action decides.
    const change = [field.form?.id, field.name, field.id].map(name => name && changes.get(name)).find(Boolean);
    if (change) carryOut(() => change(field));
  };
}

export function submitHandler(): (event: SubmitEvent) => void {
  const forms = joined(owner => owner.forms);
  return event => {
    const form = event.target as HTMLFormElement;
    const submit = forms.get(form.id);
    if (!submit) return;
    // Must happen before anything is awaited, or the browser would already have sent the form.
    // Unknown forms keep their usual behaviour.
    event.preventDefault();
    carryOut(() => submit(form, event.submitter));
  };
}
