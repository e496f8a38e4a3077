/*
 * Runs the fund search: a hook holds the words and sends the requests, one component draws the
 * field, another the hints below it. The caller creates the search once and gives the same object
 * to both components, so they share its state. Results, tags and the loading flag live in the
 * funds slice. Words that are typed and tags that are tapped take separate ways to that slice, and
 * byTag remembers which one was last.
 */
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import notFound from '@/assets/pictures/notice-not-found';
import { tapEvent } from '@/services/activity';
import type { FundTag } from '@/services/types';
import { FundSearch, mapFund } from '@/shared/texts/funds';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useLanguage, useText } from '@/store/hooks';
import * as funds from '@/store/slices/funds';
import { AppText } from '@/ui/AppText';
import { Chip } from '@/ui/Chip';
import { Picture } from '@/ui/pictures/Picture';
import { Ring } from '@/ui/Ring';
import { SearchField } from '@/ui/SearchField';
import { StateNotice } from '@/ui/StateNotice';
import { size } from '@/ui/theme';
import { FilterNotice } from './FundListModeBar';

const texts = textTable({
  filtered: ['Only filtered funds were searched', 'ค้นหาเฉพาะกองทุนตามตัวกรอง'],
});

/** So many letters are looked for. */
const least = 3;

/** What is looked for, and whether the search has taken the place of the list. */
export function useFundSearch() {
  const dispatch = useAppDispatch();
  const thai = useLanguage() === 'thai';
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState('');
  const [byTag, setByTag] = useState(false);

  // An empty term asks for nothing and sets the results to an empty list instead.
  const send = (term: string) => {
    dispatch(funds.toggleSearchSubmitStatus(true));
    dispatch(term ? funds.requestFundsFromSearch(term) : funds.receiveFundsFromSearch([]));
    // The event goes out only at exactly three letters, so typing on does not repeat it: 'gol' is
    // reported, 'gold' is searched without a report.
    if (term.length !== least) return;
    const more = { search_term: term };
    const element = 'search box';
    tapEvent('tap_searchbox', { section: 'fund section', screen: 'fund listing', element, type: element, more });
  };
  /** Phones put a blank behind a word that they complete. */
  const term = value.trim();
  const type = (text: string) => {
    // Compared without outer blanks: going from 'gold' to 'gold ' changes the field but sends no
    // second search.
    const typed = text.trim();
    setValue(text);
    // After a tag the same words still count as new, because the results so far belong to the tag
    // and not to the text.
    if (typed === term && !byTag) return;
    setByTag(false);
    dispatch(funds.onChangeSearch(typed));
    // One or two letters fall through both branches: the store learns the words, but no search
    // starts and the submit status stays as it was.
    if (typed.length >= least) send(typed);
    else if (!typed) dispatch(funds.toggleSearchSubmitStatus(false));
  };
  // Sets the field directly and not through type, which would start a search by text as well.
  // byTag also makes asked true for a tag whose name is shorter than three letters.
  const chooseTag = (tag: FundTag) => {
    setValue(thai ? tag.tagname_th : tag.tagname_en);
    setByTag(true);
    dispatch(funds.getFundTagById(tag.fundTagId));
  };
  return {
    open,
    value,
    term,
    /** There are, or will be, funds to show. */
    asked: byTag || term.length >= least,
    byTag,
    type,
    // Does not look at the length, so pressing enter sends one or two letters too.
    submit: () => send(term),
    chooseTag,
    focus: () => setOpen(true),
    /** Whoever leaves something in the field goes on searching. */
    blur: () => setOpen(term !== ''),
    // Goes through type so that the store is emptied along with the field. The search has to be
    // closed separately, since type leaves open alone.
    end: () => {
      type('');
      setOpen(false);
    },
  };
}
type Search = ReturnType<typeof useFundSearch>;

export function FundSearchBox({ search }: { search: Search }) {
  const t = useText();
  const name = t(mapFund.fund_search);
  return (
    <SearchField
      aria-label={name}
      placeholder={search.open ? '' : name}
      value={search.value}
      onChangeText={search.type}
      onSubmitEditing={search.submit}
      onClear={search.end}
      onFocus={search.focus}
      onBlur={search.blur}
    />
  );
}

/** In a browser a tap beside the field would leave it, and take the words away before they are tapped. */
const keepsField = Platform.OS === 'web' ? { onMouseDown: (event: Event) => event.preventDefault() } : {};

/** What to look for, as long as nothing is found. */
export function FundSearchHints({ search: { term, asked, byTag, chooseTag } }: { search: Search }) {
  const t = useText();
  const thai = useLanguage() === 'thai';
  const { fundRecommendTag: tags, fundsFromSearch, searchLoading } = useAppSelector((state) => state.fundsReducer);
  // Loading is tested before the results, so funds from the search before do not count while a new
  // one is under way.
  if (asked && searchLoading) {
    return (
      <View style={styles.wait}>
        <Ring size={size(48)} />
      </View>
    );
  }
  // A missing list and an empty one are treated alike: both go on to the notice that nothing was
  // found, if something was asked.
  if (asked && fundsFromSearch?.length) return null;
  // The filter notice is left out after a tag. The tags themselves stay in both cases, with a
  // heading that depends on whether the field has words in it.
  return (
    <View style={styles.hints} {...keepsField}>
      {asked && !byTag && <FilterNotice says={texts.filtered} />}
      {asked && (
        <StateNotice
          picture={<Picture of={notFound} on="white" width={size(120)} />}
          title={t(FundSearch[2])}
          text={`'${t(FundSearch[3])} ${term}'`}
        />
      )}
      {tags.length > 0 && (
        <>
          <AppText type="b14" role="heading">
            {t(FundSearch[term ? 0 : 1])}
          </AppText>
          <View style={styles.tags}>
            {tags.map((tag) => (
              <Chip key={tag.fundTagId} onPress={() => chooseTag(tag)}>
                {thai ? tag.tagname_th : tag.tagname_en}
              </Chip>
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hints: { gap: size(16), paddingTop: size(8) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: size(8) },
  wait: { alignItems: 'center', padding: size(48) },
});
