/*
 * Lets the user pick fund categories by group and hands them to the stored filter. The choice
 * starts as a copy of what is stored and lives in chosen until apply writes it back; leaving by
 * the header drops it. All groups share that one list and are told apart by the type of each
 * option. Beside it, unticked only affects how the "all" boxes look and is never applied.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { fundFilter, mapFund } from '@/shared/texts/funds';
import { applyFilter, storedFilter } from '@/store/fundFilter';
import { useAppSelector, useLanguage, useText } from '@/store/hooks';
import type { FilterOption } from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { Checkbox } from '@/ui/Checkbox';
import { Chip } from '@/ui/Chip';
import { Header } from '@/ui/Header';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { Screen } from '@/ui/Screen';
import { size, tone, widthPercentageToDP } from '@/ui/theme';

/** By the type of their options. Of some groups only one option can be chosen. */
const groups = [
  { type: '1', title: fundFilter[9] },
  { type: '2', title: fundFilter[10], single: true, remark: fundFilter[18] },
  { type: '3', title: fundFilter[11] },
  { type: '4', title: fundFilter[12], single: true },
];

/** Narrows the fund list. Nothing changes there before the choice is applied. */
export default function FilterScreen() {
  const t = useText();
  const thai = useLanguage() === 'thai';
  // One flat list for all groups. An option whose type isn't among those in groups gets no chip.
  const options = useAppSelector((state) => state.fundsReducer.fundsCategories);
  const [chosen, setChosen] = useState(storedFilter);
  /** A group without a choice stands for all of it, unless its box was unticked since the last choice. */
  const [unticked, setUnticked] = useState<string[]>([]);

  // The one way to change chosen. It also clears the unticked marks of all groups, so a box
  // unticked in one group is ticked again once something is chosen in another.
  const choose = (next: FilterOption[]) => {
    setChosen(next);
    setUnticked([]);
  };
  const toggle = (option: FilterOption, single?: boolean) => {
    // Options are compared as objects, not by id: a copy of a chosen option would count as a
    // different one. In a single group the rivals go too. With A chosen in type 2, tapping B
    // leaves no other of that type and gives B alone, while choices of other types stay. Tapping A
    // again removes it and leaves the group without a choice.
    const others = chosen.filter((other) => other !== option && !(single && other.type === option.type));
    choose(chosen.includes(option) ? others : [...others, option]);
  };
  // Here ticked is the state before the tap. Unticking removes no option, as a ticked group has
  // none chosen; ticking drops the group's options.
  const toggleAll = (type: string, ticked: boolean) => {
    if (ticked) setUnticked([...unticked, type]);
    else choose(chosen.filter((option) => option.type !== type));
  };
  const apply = () => {
    // Stored before going back, so the choice is handed over while this page still holds it. An
    // empty list, as the clear button leaves it, also takes effect only here.
    applyFilter(chosen);
    back();
  };

  return (
    <Screen
      ground="white"
      header={
        <Header
          onLeftPress={back}
          color={tone.faint}
          headerTitle={t(mapFund.fund_filters)}
          titleColor={tone.blue}
          stepBarEnabled={false}
        />
      }
      footer={
        <View style={styles.buttons}>
          <PrimaryButton kind="outline" content={t(fundFilter[14])} onPress={() => choose([])} style={styles.button} />
          <PrimaryButton content={t(fundFilter[13])} onPress={apply} style={styles.button} />
        </View>
      }
      style={styles.page}
    >
      {groups.map(({ type, title, single, remark }) => {
        // One chosen option is enough to untick the box. An unticked group without options is
        // applied just like a ticked one.
        const ticked = !unticked.includes(type) && !chosen.some((option) => option.type === type);
        return (
          <View key={type} role="group" aria-label={t(title)}>
            <View style={styles.head}>
              <AppText type="b16" role="heading">
                {t(title)}
              </AppText>
              <Checkbox checked={ticked} onChange={() => toggleAll(type, ticked)}>
                {t(fundFilter[15])}
              </Checkbox>
            </View>
            {remark && (
              <AppText type="t10" style={{ color: tone.loss }}>
                {t(remark)}
              </AppText>
            )}
            <View style={styles.options}>
              {options
                .filter((option) => option.type === type)
                .map((option) => (
                  <Chip key={option.id} half chosen={chosen.includes(option)} onPress={() => toggle(option, single)}>
                    {(thai ? option.title : option.titleEn) ?? ''}
                  </Chip>
                ))}
            </View>
          </View>
        );
      })}
    </Screen>
  );
}

/**
 * Shared by the page and the footer row, so that both keep the same edges when the screen width
 * differs.
 */
const margin = widthPercentageToDP(8);

const styles = StyleSheet.create({
  page: { gap: size(24), paddingHorizontal: margin },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: size(8),
    marginTop: size(16),
  },
  /** They end where the options end. */
  buttons: { flexDirection: 'row', gap: size(8), marginHorizontal: margin - size(24) },
  button: { flex: 1 },
});
