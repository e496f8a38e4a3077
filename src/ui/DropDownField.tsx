import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { chosenIn, type DropDownItem, dropDownEntries, type Entry } from '@/shared/fieldDefinition';
import { fieldTexts } from '@/shared/texts/fields';
import { useText } from '@/store/hooks';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { listbox, usePicker } from './onePicker';
import { PickField, type PickFieldProps } from './PickField';
import { PrimaryButton } from './PrimaryButton';
import { SearchField } from './SearchField';
import { Sheet } from './Sheet';
import { TapArea } from './TapArea';
import { heightPercentageToDP, size, tone } from './theme';

interface Props extends PickFieldProps {
  items: readonly DropDownItem[];
  /** The entry that was chosen; its code counts. What it says shows until the items have come. */
  value?: Partial<Entry> | null;
  onChange: (entry: Entry) => void;
  /** Heads the list in place of the label, where a choice must be made. */
  heading?: string;
  /** What the field says of the choice, if more than its entry in the list. */
  says?: string;
  /** For a long list: typing shows what holds these words. */
  search?: boolean;
  /** The items are still on their way. */
  busy?: boolean;
  /** Given when the items could not be loaded: a tap asks for them again, where the field takes one. */
  retry?: () => void;
}

/** One of many; the list opens in a sheet. */
export function DropDownField(props: Props) {
  const { items, value, onChange, heading: own, says, search, busy, retry: askAgain, error, ...rest } = props;
  const retry = rest.disabled ? undefined : askAgain;
  const heading = own ?? rest.label;
  const t = useText();
  const [words, setWords] = useState('');
  const { isOpen, open, close } = usePicker(() => setWords(''));
  const entries = dropDownEntries(items);
  const chosen = value ? chosenIn(entries, value) : undefined;
  const wanted = words.trim().toLowerCase();
  const found = entries.filter(({ value, abbr = '' }) => `${value}\n${abbr}`.toLowerCase().includes(wanted));
  return (
    <>
      <PickField
        {...rest}
        error={retry ? t(fieldTexts.notLoaded) : rest.disabled ? undefined : error}
        text={says ?? chosen?.value ?? value?.value}
        busy={busy}
        isOpen={isOpen}
        onPress={retry ?? open}
        icon={(color) => <Icon name={retry ? 'refresh' : isOpen ? 'up' : 'down'} size={size(24)} color={color} />}
      />
      <Sheet visible={isOpen} onClose={close} label={heading} heading={own || rest.required ? 'required' : 'plain'}>
        {search && (
          <View style={styles.search}>
            <SearchField
              onWhite
              placeholder={t(fieldTexts.search)}
              value={words}
              onChangeText={setWords}
              onClear={() => setWords('')}
              message={found.length ? undefined : t(fieldTexts.nothingFound)}
            />
          </View>
        )}
        <View {...listbox} aria-label={heading}>
          <FlatList
            key={wanted}
            data={found}
            keyExtractor={({ code, value }) => code ?? value}
            keyboardShouldPersistTaps="handled"
            style={[styles.list, found.length * row > most && styles.long, search && styles.searched]}
            initialScrollIndex={wanted || !chosen ? 0 : Math.max(0, entries.indexOf(chosen) - 2)}
            getItemLayout={(_, index) => ({ length: row, offset: row * index, index })}
            renderItem={({ item, index }) => (
              <TapArea
                role="option"
                aria-selected={item === chosen}
                onPress={() => {
                  onChange(item);
                  close();
                }}
                style={(pressed) => [styles.row, index > 0 && styles.rule, pressed && { opacity: 0.5 }]}
              >
                <AppText type="t16" numberOfLines={2} style={{ flex: 1 }}>
                  {item.value}
                </AppText>
                {item === chosen && <Icon name="tick" size={size(24)} color={tone.blue} />}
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
/** A list that is a little higher than half the page shows all of its rows. */
const most = heightPercentageToDP(55);

const styles = StyleSheet.create({
  search: { marginTop: size(16), marginBottom: size(8) },
  list: { flexGrow: 0 },
  /** Half a row says that more follow. */
  long: { maxHeight: heightPercentageToDP(50) },
  /** Keeps its height while fewer and fewer are found. */
  searched: { height: heightPercentageToDP(50) },
  row: { flexDirection: 'row', alignItems: 'center', gap: size(16), height: row },
  rule: { borderTopWidth: 1, borderTopColor: tone.border },
  cancel: { marginTop: size(16) },
});
