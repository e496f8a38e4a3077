import { type ReactNode, useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { FormValues, Validator } from '@/shared/fieldDefinition';
import { required } from '@/shared/validation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { blurField, changeField, focusField, removeForm, startForm } from '@/store/slices/form';
import { pageContext } from '../layers';
import { watchForm } from './formChecks';

const Around = pageContext<{ form: string; add: ReturnType<typeof watchForm>['add'] } | undefined>(undefined);

interface Props {
  /** Under this name the store keeps the form. */
  name: string;
  initialValues?: FormValues;
  /** The form stays in the store when its page closes, and a later visit finds what was entered. */
  outlivesPage?: boolean;
  /** Called with all values once the form is submitted and every field on the page passes. */
  onSubmit?: (values: FormValues) => void;
  children: ReactNode;
}

/** The fields inside it share one record of the store. `submitForm(name)` submits it, from wherever it comes. */
export function Form({ name, initialValues, outlivesPage, onSubmit, children }: Props) {
  const dispatch = useAppDispatch();
  const started = useAppSelector((state) => !!state.form[name]);
  const submit = useRef(onSubmit);
  submit.current = onSubmit;
  const [{ start, ...around }] = useState(() => ({
    form: name,
    ...watchForm(name, (values) => submit.current?.(values)),
  }));
  // The fields come after the record: some report a value as they appear. After the end of a session it does not come back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what a form began with does not change under it
  useLayoutEffect(() => void dispatch(startForm(name, initialValues)), [name]);
  useEffect(() => start(), [start]);
  useEffect(() => () => void (outlivesPage || dispatch(removeForm(name))), [name, outlivesPage, dispatch]);
  return started && <Around value={around}>{children}</Around>;
}

/** What a field of a form is given. */
export interface FieldInput<Value = unknown> {
  name: string;
  value: Value | undefined;
  onChange: (value: Value) => void;
  onFocus: () => void;
  onBlur: () => void;
}
export interface FieldMeta {
  active: boolean;
  touched: boolean;
  valid: boolean;
  error?: string;
}

const always = [required];

/** Binds a field to the form around it. It is redrawn for its own value and message only. */
export function useField<Value>(
  name: string,
  validate: readonly Validator[] = always,
  normalize?: (value: Value, previous?: Value) => Value,
): { input: FieldInput<Value>; meta: FieldMeta } {
  const around = useContext(Around);
  if (!around) throw new Error(`The field ${name} stands in no form.`);
  const { form, add } = around;
  const dispatch = useAppDispatch();
  const { value, ...meta } = useAppSelector(({ form: { [form]: state } }) => {
    const error = state?.syncErrors[name];
    return {
      value: state?.values[name] as Value | undefined,
      active: state?.active === name,
      touched: !!state?.touched[name],
      valid: !error,
      error,
    };
  }, shallowEqual);
  useLayoutEffect(() => add(name, validate), [add, name, validate]);
  return {
    input: {
      name,
      value,
      onChange: (next) => dispatch(changeField(form, name, normalize ? normalize(next, value) : next)),
      onFocus: () => dispatch(focusField(form, name)),
      onBlur: () => dispatch(blurField(form, name)),
    },
    meta,
  };
}
