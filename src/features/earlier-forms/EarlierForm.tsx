import { type ReactNode, use, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { leave } from '@/navigation/go';
import type { FieldDefinitions, FormValues } from '@/shared/fieldDefinition';
import type { TextEntry } from '@/shared/language';
import { store } from '@/store';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { changeField, submitForm } from '@/store/slices/form';
import { useTellMissing } from '@/ui/AwaitingButton';
import { Form } from '@/ui/forms/Form';
import { FormFieldsBuilder } from '@/ui/forms/FormFieldsBuilder';
import { Asked } from '@/ui/kyc/asked';
import { KycStep } from '@/ui/kyc/KycStep';
import { NextButton } from '@/ui/NextButton';
import { size } from '@/ui/theme';

interface Props {
  /** Which of the six dots is the current one, counted from 1. */
  dot: number;
  /** What is to be done here. */
  lead: TextEntry;
  /** The application goes on with this page after a while: back leads to where the customer came from. */
  isReKyc?: boolean;
  /** The browser's Back and the phone's lead out alone. */
  hidesArrow?: boolean;
  /** What the page lacks before its arrow leads on. */
  missing?: TextEntry;
  /** Without it the page has no arrow. */
  onNext?: () => void;
  /** Stands at the left of the arrow. */
  beside?: ReactNode;
  onMenu?: () => void;
  children: ReactNode;
}

/** The page of one of the earlier forms. Its arrow looks off while something is missing, and then says what. */
export function EarlierForm({ dot, lead, isReKyc, hidesArrow, missing, onNext, beside, onMenu, children }: Props) {
  const onLeave = () => leave({ dismiss: isReKyc });
  return (
    <KycStep dots={[dot, 6]} lead={lead} hidesArrow={hidesArrow} onLeave={onLeave} onMenu={onMenu}>
      {children}
      <View style={styles.foot}>
        {beside}
        {onNext && <Next missing={missing} onNext={onNext} />}
      </View>
    </KycStep>
  );
}

/** Pressed too early, it says what is missing, and leads there. */
function Next({ missing, onNext }: { missing?: TextEntry; onNext: () => void }) {
  const t = useText();
  const tell = useTellMissing();
  const { ask } = use(Asked);
  const lead = (words: string) => {
    ask();
    tell({ words });
  };
  return <Arrow isOff={!!missing} onPress={missing ? () => lead(t(missing)) : onNext} />;
}

interface FormProps {
  name: string;
  fields: FieldDefinitions;
  initialValues: FormValues;
  onSubmit: (values: FormValues) => void;
  /** Stands below the fields. */
  children?: ReactNode;
}

/** The fields of an earlier form with their arrow. What was typed and not sent is there again on the next visit. */
export function StoredForm({ name, fields, initialValues, onSubmit, children }: FormProps) {
  const dispatch = useAppDispatch();
  const isUnsent = useAppSelector(({ form: { [name]: state } }) => state?.values !== state?.initial);
  const isIncomplete = useAppSelector(({ form: { [name]: state } }) =>
    Object.keys(state?.syncErrors ?? {}).some((field) => !state?.values[field]),
  );
  // Another page that shares the record may have begun it, without the fields that stand here alone.
  useLayoutEffect(() => {
    const held = store.getState().form[name]?.values ?? {};
    for (const [field, value] of Object.entries(initialValues)) {
      if (!(field in held)) dispatch(changeField(name, field, value));
    }
  }, [dispatch, name, initialValues]);
  const submit = () => dispatch(submitForm(name));
  return (
    <>
      <Form name={name} initialValues={initialValues} outlivesPage={isUnsent} onSubmit={onSubmit}>
        <FormFieldsBuilder labelled fields={fields} onSubmit={submit} />
      </Form>
      {children}
      <Arrow isOff={isIncomplete} onPress={submit} />
    </>
  );
}

const Arrow = ({ isOff, onPress }: { isOff: boolean; onPress: () => void }) => (
  <NextButton whiteButton looksOff={isOff} onCheckPressed={onPress} buttonStyle={styles.arrow} />
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center' },
  arrow: { alignSelf: 'flex-end', marginTop: size(24), marginLeft: 'auto' },
});
