import { StyleSheet, View } from 'react-native';
import { tapEvent } from '@/services/activity';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { AccordionList } from '../AccordionList';
import { AppText } from '../AppText';
import { Carousel } from '../Carousel';
import { TapArea } from '../TapArea';
import { radius, size, tone, widthPercentageToDP } from '../theme';
import { LevelFigures } from './LevelFigures';
import { DATA } from './riskLevelChoices';
import { CriteriaList, scoreTable } from './riskResultData';

const texts = textTable({
  1: ['Answer 1 = 1 point', 'คำตอบ 1 = 1 คะแนน'],
  2: ['Answer 2 = 2 point', 'คำตอบ 2 = 2 คะแนน'],
  3: ['Answer 3 = 3 point', 'คำตอบ 3 = 3 คะแนน'],
  4: ['Answer 4 = 4 point', 'คำตอบ 4 = 4 คะแนน'],
  note: [
    'For Suitability Assessment No. 4, if selected more than one answer, the highest score of the answers will be selected.',
    'สำหรับข้อ 4 หากตอบหลายข้อให้เลือกข้อที่คะแนนสูงสุด',
  ],
});

/** How the answers are scored. */
function AnswerPoints() {
  const t = useText();
  return (
    <View style={styles.points}>
      {([1, 2, 3, 4] as const).map((answer) => (
        <AppText key={answer} type="t14" style={styles.half}>
          {t(texts[answer])}
        </AppText>
      ))}
      <AppText type="t12" style={styles.note}>
        {t(texts.note)}
      </AppText>
    </View>
  );
}

/** Which score leads to which level. */
export function RiskCalculationTable() {
  const t = useText();
  const { head, rows } = scoreTable;
  const table = [
    Object.values(head).map(t),
    ...rows.map(({ score, level, title }) => [score, String(level), title ? t(title) : '']),
  ];
  return (
    <View role="table" style={styles.table}>
      {table.map((cells, row) => (
        <View key={cells[0]} role="row" style={[styles.row, row % 2 === 0 && styles.shaded]}>
          {cells.map((cell, column) => (
            <AppText
              key={cell}
              type={row === 0 ? 'b12' : 't12'}
              role={row === 0 ? 'columnheader' : 'cell'}
              style={column < 2 ? styles.figure : styles.name}
            >
              {cell}
            </AppText>
          ))}
        </View>
      ))}
    </View>
  );
}

const Examples = () => {
  const t = useText();
  const width = widthPercentageToDP(71);
  return (
    <Carousel
      items={DATA}
      width={width}
      renderItem={({ title, data }) => (
        <View style={styles.example}>
          <AppText type="b16">{t(title)}</AppText>
          <LevelFigures data={data} />
        </View>
      )}
    />
  );
};

const elements = { 1: 'assessment scores', 2: 'assessment result', 3: 'basic assessment allocation' } as const;
const recordOpening = ({ id }: { id: keyof typeof elements }) =>
  tapEvent('tap_button', {
    section: 'suitability flow',
    screen: 'risk result',
    element: elements[id],
    type: 'collapse',
  });

/** Where a result comes from, in sections of which one is open. */
export function AssessmentScores() {
  const t = useText();
  return (
    <View style={styles.card}>
      <View style={styles.sections}>
        <AccordionList
          list={([1, 2, 3] as const).map((id) => ({ id, title: t(CriteriaList[id]) }))}
          onOpen={recordOpening}
          renderContent={({ id }, close) => (
            <View style={styles.content}>
              {id === 3 ? (
                <Examples />
              ) : (
                <TapArea role="none" tabIndex={-1} onPress={close}>
                  {id === 1 ? <AnswerPoints /> : <RiskCalculationTable />}
                </TapArea>
              )}
            </View>
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: size(16), borderRadius: radius.card, backgroundColor: tone.white, overflow: 'hidden' },
  /** The rule below the last title lies behind the card's edge. */
  sections: { marginBottom: -1 },
  content: { paddingBottom: size(16) },
  points: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(8) },
  half: { width: '50%' },
  note: { width: '100%', color: tone.grey },
  table: { borderRadius: radius.field, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: size(8), padding: size(8) },
  shaded: { backgroundColor: tone.page },
  figure: { width: size(64) },
  name: { flex: 1 },
  example: {
    flex: 1,
    gap: size(16),
    marginHorizontal: size(2),
    padding: size(16),
    borderRadius: radius.field,
    backgroundColor: tone.page,
  },
});
