import { type ComponentRef, type ComponentType, lazy, Suspense, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { back, go } from '@/navigation/go';
import type { PageProps } from '@/navigation/routes';
import { useAppDispatch, useLanguage } from '@/store/hooks';
import { changeLanguage } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { Header } from '@/ui/Header';
import { Ring } from '@/ui/Ring';
import { Screen } from '@/ui/Screen';
import { TapArea } from '@/ui/TapArea';
import { radius, size, tone } from '@/ui/theme';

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
  Icons: lazy(() => import('./sheets/Icons')),
} satisfies Record<string, ComponentType>;
type SheetName = keyof typeof sheets;

/** Every component of the kit in all its states. The bench opens it by name. */
export default function Gallery({ route }: PageProps<{ sheet: SheetName }>) {
  const shown = route.params?.sheet ?? 'Buttons';
  const Sheet = sheets[shown];
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  const other = language === 'thai' ? 'english' : 'thai';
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
          rightLabel={`Switch to ${other}`}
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
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.names}
      >
        {(Object.keys(sheets) as SheetName[]).map((name) => (
          <TapArea
            key={name}
            onPress={() => go('Gallery', { sheet: name })}
            onLayout={({ nativeEvent: { layout } }) => {
              if (name === shown) bar.current?.scrollTo({ x: layout.x - size(24), animated: false });
            }}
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
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.sheet}>
          <Sheet />
        </ScrollView>
      </Suspense>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: size(16), paddingBottom: 0 },
  bar: { flexGrow: 0, flexShrink: 0 },
  names: { gap: size(8), paddingHorizontal: size(24) },
  name: { height: size(32), justifyContent: 'center', paddingHorizontal: size(16), borderRadius: radius.full },
  shown: { backgroundColor: tone.blue },
  sheet: { padding: size(24), gap: size(32) },
  wait: { padding: size(48), alignItems: 'center' },
});
