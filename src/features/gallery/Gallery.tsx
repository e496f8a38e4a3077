/*
 * Shows one sheet of components at a time, under a header that switches the language and a row of
 * tabs. The sheet is named by the route and not by local state, so a tap on a tab navigates with
 * the new name. Sheets are loaded when first drawn, with a ring in the meantime. The tabs report
 * where they lie, and the row uses this to scroll to the one that is shown.
 */
import { type ComponentRef, type ComponentType, lazy, Suspense, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import { useAppDispatch, useLanguage, useText } from '@/store/hooks';
import { changeLanguage } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { PageScroll } from '@/ui/PageScroll';
import { Ring } from '@/ui/Ring';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';

/**
 * The keys do three jobs: they are the names in the route, the words on the tabs and the title in
 * the header. Their order is the order of the tabs. The check with satisfies keeps the exact keys,
 * which SheetName is made from.
 */
const sheets = {
  Buttons: lazy(() => import('./sheets/Buttons')),
  Fields: lazy(() => import('./sheets/Fields')),
  Numbers: lazy(() => import('./sheets/Numbers')),
  Choices: lazy(() => import('./sheets/Choices')),
  Lists: lazy(() => import('./sheets/Lists')),
  Funds: lazy(() => import('./sheets/Funds')),
  Orders: lazy(() => import('./sheets/Orders')),
  Risk: lazy(() => import('./sheets/Risk')),
  Bars: lazy(() => import('./sheets/Bars')),
  Over: lazy(() => import('./sheets/Over')),
  Waiting: lazy(() => import('./sheets/Waiting')),
  States: lazy(() => import('./sheets/States')),
  Type: lazy(() => import('./sheets/Type')),
  Tokens: lazy(() => import('./sheets/Tokens')),
  Icons: lazy(() => import('./sheets/Icons')),
  Pictures: lazy(() => import('./sheets/Pictures')),
  Marks: lazy(() => import('./sheets/Marks')),
  Documents: lazy(() => import('./sheets/Documents')),
} satisfies Record<string, ComponentType>;
type SheetName = keyof typeof sheets;

/**
 * Each text is in the language that the reader has now and names the other one, as it labels the
 * button that leads there.
 */
const switchLanguage = { english: 'Switch to Thai', thai: 'เปลี่ยนเป็นภาษาอังกฤษ' };

/** Every component of the kit in all its states. The bench opens it by name. */
export default function Gallery({ route }: PageProps<{ sheet: SheetName }>) {
  // Without a sheet in the route the first one opens.
  const shown = route.params?.sheet ?? 'Buttons';
  const Sheet = sheets[shown];
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  // The left edge of each tab by name, filled in as the tabs are laid out. Each report adds to the
  // latest state through a function, so that several in a row do not overwrite one another.
  const [places, setPlaces] = useState<Partial<Record<SheetName, number>>>({});
  // Zero until the shown tab has been measured; the effect below runs again when its real place is
  // known.
  const place = places[shown] ?? 0;
  // Leaves room to the left of the shown tab, so that the ones before it stay in reach: a tab at
  // 400 scrolls the row to 400 less size(120).
  useEffect(() => bar.current?.scrollTo({ x: place - size(120), animated: false }), [place]);
  const t = useText();
  // The language to change to. The header shows the present one, so with 'thai' it reads TH and a
  // press asks for 'english'.
  const other = language === 'thai' ? 'english' : 'thai';
  // The scroll area has the sheet's name as its key, so each sheet starts at its top instead of
  // where the last one was left. The tabs stand outside Suspense and stay usable while a sheet
  // loads.
  return (
    <Screen
      scroll={false}
      style={styles.page}
      header={
        <Header
          color={tone.ink}
          headerTitle={shown}
          stepBarEnabled={false}
          onLeftPress={back}
          onRightPress={() => dispatch(changeLanguage(other))}
          rightLabel={t(switchLanguage)}
          rightElement={
            <AppText type="b14" style={{ lineHeight: size(30) }}>
              {language === 'thai' ? 'TH' : 'EN'}
            </AppText>
          }
        />
      }
    >
      <ScrollView
        ref={bar}
        role="tablist"
        aria-label="Gallery"
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.names}
      >
        {(Object.keys(sheets) as SheetName[]).map((name) => (
          <TapArea
            key={name}
            role="tab"
            aria-selected={name === shown}
            hitSlop={size(4)}
            onPress={() => go('Gallery', { sheet: name })}
            onLayout={({ nativeEvent: { layout } }) => setPlaces((known) => ({ ...known, [name]: layout.x }))}
            style={[styles.name, name === shown && styles.shown]}
          >
            <AppText type="b12" style={{ color: name === shown ? tone.white : tone.grey }}>
              {name}
            </AppText>
          </TapArea>
        ))}
      </ScrollView>
      <Suspense
        fallback={
          <View style={styles.wait}>
            <Ring />
          </View>
        }
      >
        <PageScroll key={shown} role="tabpanel" aria-label={shown} contentContainerStyle={styles.sheet}>
          <Sheet />
        </PageScroll>
      </Suspense>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: size(16), paddingBottom: 0 },
  bar: { flexGrow: 0, flexShrink: 0 },
  names: { gap: size(8), paddingBottom: size(8), paddingHorizontal: size(24) },
  name: { height: size(32), justifyContent: 'center', paddingHorizontal: size(16), borderRadius: radius.full },
  shown: { backgroundColor: tone.blue },
  sheet: { padding: size(24), paddingTop: size(16), gap: size(32) },
  wait: { padding: size(48), alignItems: 'center' },
});
