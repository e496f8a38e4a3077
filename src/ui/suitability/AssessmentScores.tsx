/*
 * Explains a risk result in an accordion: the points for an answer, the score table, the levels
 * and example allocations. The presence of `guideline` decides between the customer's own
 * assessment and the provident fund's, and with it the list of sections and what is recorded on
 * opening. A section's name ties together its title, its component and its name in the records.
 * The table also draws by itself, since it is exported.
 */
import { StyleSheet, View } from 'react-native';
import { tapEvent } from '@/services/activity';
import type { FundLevelRow } from '@/services/types';
import { textTable } from '@/shared/textTable';
import { useLanguage, useText } from '@/store/hooks';
import { AccordionList } from '../AccordionList';
import { AppText } from '../AppText';
import { Carousel } from '../Carousel';
import { TapArea } from '../TapArea';
import { isPad, radius, size, tone, widthPercentageToDP } from '../theme';
import { LevelFigures } from './LevelFigures';
import { DATA } from './riskLevelChoices';
import { CriteriaList, DataRisk, scoreTable } from './riskResultData';

/**
 * The keys 1 to 4 are the answers that `AnswerPoints` goes through, so a further answer needs a
 * text here and a number there.
 */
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

/** Which score leads to which level. What the provident fund says of it is Thai. */
export function RiskCalculationTable({ guideline }: { guideline?: readonly FundLevelRow[] }) {
  // Used on the head and the built-in rows; the fund's own rows are shown as they come.
  const t = useText();
  // The fund's rows carry their description in Thai, so they are shown in that language only.
  const isThai = useLanguage() === 'thai';
  const { head, rows } = scoreTable;
  // The head comes first, its values in the order of the cells below: score, level, title. The
  // fund's rows are used when the language is Thai and there is at least one; English, an empty
  // list or none gives the built-in rows. A fund row's level is its position, so the second row
  // (index 1) shows "2", and the list must come sorted by level.
  const table = [
    Object.values(head).map(t),
    ...(isThai && guideline?.length
      ? guideline.map(({ riskScore, riskLevelDescTH }, index) => [riskScore, String(index + 1), riskLevelDescTH])
      : rows.map(({ score, level, title }) => [score, String(level), title ? t(title) : ''])),
  ];
  // A row's key is its score and a cell's key is its text, so scores must differ between rows and
  // texts within a row. Row 0 is the head and is shaded, as are rows 2, 4 and so on.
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

/**
 * One slide for each entry of `DATA`, with its title above its figures.
 */
const Examples = () => {
  const t = useText();
  // Measured against the screen: 71 percent on a phone, 40 on a tablet.
  const width = widthPercentageToDP(isPad ? 40 : 71);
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

/**
 * Every level with its title and description. The key is the English name, which stays the same
 * when the language changes.
 */
const Levels = () => {
  const t = useText();
  return (
    <View style={styles.levels}>
      {DataRisk.map(({ riskLevel, title, description }) => (
        <View key={riskLevel.english}>
          <AppText type="b14">{`${t(riskLevel)}: ${t(title)}`}</AppText>
          <AppText type="t14">{t(description)}</AppText>
        </View>
      ))}
    </View>
  );
};

/**
 * The keys also make up `SectionName`, so a new section starts here and then needs a title in
 * `CriteriaList` and a place in `sections`.
 */
const contents = { points: AnswerPoints, table: RiskCalculationTable, levels: Levels, examples: Examples };
type SectionName = keyof typeof contents;

/**
 * What a section is called in the records. `levels` has no entry, so opening it records nothing.
 */
const elements: Partial<Record<SectionName, string>> = {
  points: 'assessment scores',
  table: 'assessment result',
  examples: 'basic assessment allocation',
};

/**
 * A missing `guideline` and an empty one differ. Missing means the customer's own assessment. An
 * empty list still counts as the provident fund, with its sections and records, but shows the
 * built-in table; `PvdAssessmentScores` relies on this when it turns null into `[]`.
 */
interface Props {
  /** How the provident fund scores, below its own result. */
  guideline?: readonly FundLevelRow[];
}

/** Where a result comes from, in sections of which one is open. */
export function AssessmentScores({ guideline }: Props) {
  const t = useText();
  // Sets the order on the page. An empty `guideline` is truthy, so it too brings in `levels`.
  const sections: SectionName[] = guideline
    ? ['points', 'table', 'levels', 'examples']
    : ['points', 'table', 'examples'];
  // Handed to the accordion as `onOpen`.
  const recordOpening = ({ id }: { id: SectionName }) => {
    // Where the tap is said to have happened, which differs between the two flows.
    const known = guideline
      ? { section: 'new to pvd suitabilities flow', screen: 'new to pvd risk level' }
      : { section: 'suitability flow', screen: 'risk result' };
    const element = elements[id];
    // For the provident fund only `points` is recorded. Without a guideline `points`, `table` and
    // `examples` all are.
    if (element && (!guideline || id === 'points')) tapEvent('tap_button', { ...known, element, type: 'collapse' });
  };
  return (
    <View style={styles.card}>
      <View style={styles.sections}>
        <AccordionList
          list={sections.map((id) => ({ id, title: t(CriteriaList[id]) }))}
          onOpen={recordOpening}
          renderContent={({ id }, close) => {
            // Gets `guideline` whatever the section, though only the table reads it.
            const Content = contents[id];
            // A tap on the content closes its section. The examples stay outside the tap area, so
            // touching the carousel does not close them. The area has no role and is out of the
            // tab order, as it only adds to what the title offers.
            return (
              <View style={styles.content}>
                {id === 'examples' ? (
                  <Content />
                ) : (
                  <TapArea role="none" tabIndex={-1} onPress={close}>
                    <Content guideline={guideline} />
                  </TapArea>
                )}
              </View>
            );
          }}
        />
      </View>
    </View>
  );
}

/** Below a result of the provident fund. Until the fund has said how it scores, the company's table stands. */
export const PvdAssessmentScores = ({ guidelineRisk }: { guidelineRisk?: readonly FundLevelRow[] | null }) => (
  <AssessmentScores guideline={guidelineRisk ?? []} />
);

/**
 * Each table row is laid out by itself, so the fixed width of `figure` is what lines up the first
 * two columns; `name` takes the rest.
 */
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
  levels: { gap: size(16) },
  example: {
    flex: 1,
    gap: size(16),
    marginHorizontal: size(2),
    padding: size(16),
    borderRadius: radius.field,
    backgroundColor: tone.page,
  },
});
