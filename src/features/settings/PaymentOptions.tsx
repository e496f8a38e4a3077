/*
 * Shows a fixed table of bank limits and fees below an explanation, drawn from constants and
 * translated texts. PaymentTable lays out two heading rows and a row for each bank through
 * TableRow, which shares the width by flexGrow so that the cells of separate rows line up. The
 * page takes the gateway value from the store on its first render, and Done dispatches that value
 * before going back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { back } from '@/navigation/go';
import { textTable } from '@/shared/textTable';
import { useAppDispatch, useAppSelector, useText } from '@/store/hooks';
import { changePaymentMethod } from '@/store/slices/global';
import { AppText } from '@/ui/AppText';
import { CheckButton } from '@/ui/CheckButton';
import { tableFrame } from '@/ui/GridTable';
import { MenuPage } from '@/ui/MenuPage';
import { size, tone } from '@/ui/theme';
import { mapPayment } from './paymentTexts';

const texts = textTable({ done: ['Done', 'เสร็จสิ้น'] });

/** Bank, then limit and fees of the payment gateway, then those of an online payment. */
const banks = [
  ['BBL', '0.2 ML', '15/25', '2 ML', '15/25'],
  ['VUD', '0.2 ML', '15/25', '2 ML', '20'],
  ['KBANK', '0.2 ML', '15/25', '2 ML', '25'],
  ['KTB', '0.2 ML', '15/25', '2 ML', '25'],
] as const;

/** The fees have the longest name. */
const columns = [1.2, 1, 1.6, 1, 1.6];
/**
 * Shares of the upper heading row, where a group spans a limit column and a fees column: 1 + 1.6 =
 * 2.6. Both arrays add up to 6.4, so a change to columns has to be repeated here, or the group
 * headings drift away from the columns beneath them.
 */
const groups = [1.2, 2.6, 2.6];

interface RowProps {
  cells: readonly string[];
  height: number;
  /**
   * Matched to the cells by position, so it needs an entry for each of them; a cell without one
   * gets no flexGrow.
   */
  widths?: readonly number[];
  /** Names the columns. */
  isHead?: boolean;
  isShaded?: boolean;
}

/**
 * Role and weight of a cell follow from its place: in a body row column 0 is the falsy index, so
 * the bank's name becomes the bold row header and the rest are plain cells. isHead overrides this
 * for the whole row.
 */
const TableRow = ({ cells, height, widths = columns, isHead, isShaded }: RowProps) => (
  <View role="row" style={[styles.row, isShaded && styles.shade, { height: size(height) }]}>
    {cells.map((cell, column) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
        key={column}
        role={isHead ? 'columnheader' : column ? 'cell' : 'rowheader'}
        style={[styles.cell, { flexGrow: widths[column] }]}
      >
        <AppText type={isHead || !column ? 'b12' : 't12'} style={styles.centred}>
          {cell}
        </AppText>
      </View>
    ))}
  </View>
);

/** What a payment costs with each bank, and how large it may be. */
function PaymentTable() {
  const t = useText();
  // Spread twice below, once for each group. With the bank that makes five headings, as many as a
  // row of banks has entries.
  const pair = [t(mapPayment.limit), t(mapPayment.fees)];
  return (
    <View role="table" style={styles.table}>
      <TableRow isHead height={48} widths={groups} cells={['', t(mapPayment.gateway), t(mapPayment.online)]} />
      <TableRow isHead height={40} cells={[t(mapPayment.bank), ...pair, ...pair]} />
      {banks.map((cells, row) => (
        <TableRow key={cells[0]} height={33} isShaded={row % 2 === 0} cells={cells} />
      ))}
    </View>
  );
}

/** Explains the two ways of paying. */
export default function PaymentOptions() {
  const t = useText();
  const dispatch = useAppDispatch();
  // useState keeps the value of the first render, so a change in the store while the page is open
  // does not reach what done dispatches.
  const [paymentGateway] = useState(useAppSelector(({ globalReducer }) => globalReducer.paymentGateway));
  const done = () => {
    dispatch(changePaymentMethod(paymentGateway));
    back();
  };
  return (
    <MenuPage
      title={t(mapPayment.options)}
      footer={<CheckButton whiteButton label={t(texts.done)} onCheckPressed={done} style={styles.done} />}
    >
      <AppText type="t16" style={[styles.white, styles.subtitle]}>
        {t(mapPayment.twoOptions)}
      </AppText>
      <AppText type="b16" role="heading" style={styles.white}>
        {t(mapPayment.difference)}
      </AppText>
      <AppText type="t14" style={[styles.white, styles.explanation]}>
        {t(mapPayment.explanation)}
      </AppText>
      <PaymentTable />
    </MenuPage>
  );
}

/**
 * A cell has flexBasis 0, so flexGrow alone divides the width and the length of the text does not.
 * The first column gets 1.2 of 6.4 shares, a little under 19%, in heading and body rows alike.
 */
const styles = StyleSheet.create({
  done: { alignSelf: 'flex-end' },
  white: { color: tone.white },
  subtitle: {
    paddingBottom: size(24),
    marginBottom: size(24),
    borderBottomWidth: 1,
    borderColor: 'rgba(255,255,255,0.4)',
  },
  explanation: { marginTop: size(8), marginBottom: size(24) },
  table: { ...tableFrame, backgroundColor: tone.white },
  row: { flexDirection: 'row' },
  shade: { backgroundColor: tone.page },
  cell: { flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
