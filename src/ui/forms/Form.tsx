import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { FormValues, Validator } from '@/shared/fieldDefinition';
import { required } from '@/shared/validation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { blurField, changeField, focusField, removeForm, startForm } from '@/store/slices/form';
import { pageContext } from '../layers';
import { formPage } from './formChecks';

const Around = pageContext<{ form: string; add: ReturnType<typeof formPage>['add'] } | undefined>(undefined);

interface Props {
  /** Under this name the store keeps the form. */
  name: string;
  initialValues?: FormValues;
  /** The form stays in the store when its page closes, and a later visit finds what was entered. */
  outlivesPage?: boolean;
  /** Called with all values once the form is submitted while this page is in front, and every field on it passes. */
  onSubmit?: (values: FormValues) => void;
  children: ReactNode;
}

/**
 * The fields inside it share one record of the store. `submitForm(name)` submits it, from wherever it comes. Pages that stand
 * one above the other can show the same form; the last of them to go takes the record along.
 */
export function Form({ name, initialValues, outlivesPage, onSubmit, children }: Props) {
  const dispatch = useAppDispatch();
  const started = useAppSelector((state) => !!state.form[name]);
  const latest = useRef({ onSubmit, outlivesPage });
  latest.current = { onSubmit, outlivesPage };
  const [page] = useState(() => formPage(name, (values) => latest.current.onSubmit?.(values)));
  const around = useMemo(() => ({ form: name, add: page.add }), [name, page]);
  // The fields come after the record: some report a value as they appear. After the end of a session it does not come back.
  // biome-ignore lint/correctness/useExhaustiveDependencies: what a form began with does not change under it
  useLayoutEffect(() => {
    dispatch(startForm(name, initialValues));
    page.show();
    return () => void (page.close() && !latest.current.outlivesPage && dispatch(removeForm(name)));
  }, []);
  const onShow = useIsFocused();
  useLayoutEffect(() => {
    if (onShow) page.show();
  }, [onShow, page]);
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

interface Rules<Value> {
  validate?: readonly Validator[];
  normalize?: (value: Value, previous?: Value) => Value;
  /** What the field holds until something else is entered. */
  defaultValue?: unknown;
}

const always = [required];

/** The form around a field. */
export function useFormName() {
  const around = useContext(Around);
  if (!around) throw new Error('Nothing here stands in a form.');
  return around.form;
}

/** Binds a field to the form around it. It is redrawn for its own value and message only. */
export function useField<Value>(
  name: string,
  { validate = always, normalize, defaultValue }: Rules<Value> = {},
): { input: FieldInput<Value>; meta: FieldMeta } {
  const around = useContext(Around);
  if (!around) throw new Error(`The field ${name} stands in no form.`);
  const { form, add } = around;
  const dispatch = useAppDispatch();
  const { kept, ...meta } = useAppSelector(({ form: { [form]: state } }) => {
    const error = state?.syncErrors[name];
    return {
      kept: state?.values[name] as Value | undefined,
      active: state?.active === name,
      touched: !!state?.touched[name],
      valid: !error,
      error,
    };
  }, shallowEqual);
  useLayoutEffect(() => add(name, validate), [add, name, validate]);
  const isEmpty = kept === undefined && defaultValue !== undefined;
  const value = isEmpty ? (defaultValue as Value) : kept;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a form that has no value yet, or lost it, gets the one that shows
  useLayoutEffect(() => {
    if (isEmpty) dispatch(changeField(form, name, value));
  }, [isEmpty]);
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

/** Whether a field may not stay empty, as long as the others hold what they do. */
export function useIsNeeded(name: string, validate: readonly Validator[] = always) {
  const form = useFormName();
  return useAppSelector(({ form: { [form]: state } }) =>
    validate.some((check) => check(undefined, { ...state?.values, [name]: undefined })),
  );
}
