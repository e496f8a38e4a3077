import { FlatList, StyleSheet, View } from 'react-native';
import { type DropDownItem, dropDownEntries, type Entry } from '@/shared/fieldDefinition';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { listbox, usePicker } from './forms/onePicker';
import { Icon } from './Icon';
import { PickField, type PickFieldProps } from './PickField';
import { PrimaryButton } from './PrimaryButton';
import { Sheet } from './Sheet';
import { TapArea } from './TapArea';
import { heightPercentageToDP, size, tone } from './theme';

interface Props extends PickFieldProps {
  items: readonly DropDownItem[];
  /** The entry that was chosen; its code counts. */
  value?: { code?: string };
  onChange: (entry: Entry) => void;
  /** The items are still on their way. */
  busy?: boolean;
  /** Given when the items could not be loaded: a tap asks for them again. */
  retry?: () => void;
}

/** One of many; the list opens in a sheet. */
export function DropDownField({ items, value, onChange, busy, retry, error, ...rest }: Props) {
  const t = useText();
  const { isOpen, open, close } = usePicker();
  const entries = dropDownEntries(items);
  const chosen = value ? entries.findIndex(({ code }) => code === value.code) : -1;
  return (
    <>
      <PickField
        {...rest}
        error={retry ? t(fieldTexts.notLoaded) : error}
        text={entries[chosen]?.value}
        busy={busy}
        isOpen={isOpen}
        onPress={retry ?? open}
        icon={(color) => <Icon name={retry ? 'refresh' : isOpen ? 'up' : 'down'} size={size(24)} color={color} />}
      />
      <Sheet visible={isOpen} onClose={close} label={rest.label} heading={rest.required ? 'required' : 'plain'}>
        <View {...listbox} aria-label={rest.label}>
          <FlatList
            data={entries}
            keyExtractor={({ code, value }) => code ?? value}
            style={styles.list}
            initialScrollIndex={Math.max(0, chosen - 2)}
            getItemLayout={(_, index) => ({ length: row, offset: row * index, index })}
            renderItem={({ item, index }) => (
              <TapArea
                role="option"
                aria-selected={index === chosen}
                onPress={() => {
                  onChange(item);
                  close();
                }}
                style={(pressed) => [styles.row, index > 0 && styles.rule, pressed && { opacity: 0.5 }]}
              >
                <AppText type="t16" numberOfLines={2} style={{ flex: 1 }}>
                  {item.value}
                </AppText>
                {index === chosen && <Icon name="tick" size={size(24)} color={tone.blue} />}
              </TapArea>
            )}
          />
        </View>
        <PrimaryButton kind="outline" content={t(fieldTexts.cancel)} onPress={close} style={styles.cancel} />
      </Sheet>
    </>
  );
}

const row = size(56);

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: heightPercentageToDP(50) },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(16), height: row },
  rule: { borderTopWidth: 1, borderTopColor: tone.border },
  cancel: { marginTop: size(16) },
});
