import { joined, type Owner } from './owner.ts';

/** The click listener of the page: the nearest control's own action decides. */
export function clickHandler(owners: readonly Owner[]): (event: Event) => void {
  const attrs = joined(owners.map(owner => owner.attrs));
  const acts = joined(owners.map(owner => owner.acts));
  const selector = ['act', ...attrs.keys()].map(name => `[data-${name}]`).join();
  return event => {
    const control = (event.target as Element).closest<HTMLElement>(selector);
    if (!control) return;
    const attr = [...attrs.keys()].find(name => name in control.dataset);
    if (attr) attrs.get(attr)!(control.dataset[attr]!, control);
    else acts.get(control.dataset.act!)?.(control.dataset.act!, control);
  };
}

export function changeHandler(owners: readonly Owner[]): (event: Event) => void {
  const changes = joined(owners.map(owner => owner.changes));
  return event => {
    const field = event.target as HTMLInputElement;
    const change = [field.form?.id, field.name, field.id].map(name => name && changes.get(name)).find(Boolean);
    if (change) change(field);
  };
}

export function submitHandler(owners: readonly Owner[]): (event: SubmitEvent) => void {
  const forms = joined(owners.map(owner => owner.forms));
  return event => {
    const form = event.target as HTMLFormElement;
    const submit = forms.get(form.id);
    if (!submit) return;
    event.preventDefault();
    submit(form, event.submitter);
  };
}
