import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goToTab, push } from '@/navigation/go';
import type { PageProps } from '@/navigation/pages';
import type { RateSchedule } from '@/services/types';
import { dayInDigits } from '@/shared/dates';
import { textTable } from '@/shared/textTable';
import { useAppSelector, useText } from '@/store/hooks';
import { AppText } from '@/ui/AppText';
import { Card } from '@/ui/Card';
import { GreyPage } from '@/ui/GreyPage';
import { PrimaryButton } from '@/ui/PrimaryButton';
import { size, tone, widthPercentageToDP } from '@/ui/theme';
import { fields, isWithin } from './shares';
import { ShareNote, TodayAndNew } from './TodayAndNew';

const texts = textTable({
  header: ['Specify New Contribution Rate', 'ระบุอัตราเงินสะสม'],
  title: ['Change Contribution Rate', 'เปลี่ยนอัตราเงินสะสม'],
  between: ['Contribution rate must be between ', 'อัตราเงินสะสมต้องอยู่ระหว่าง '],
  effectiveDate: ['Effective Date', 'วันที่มีผล'],
  period: ['You can change contribution rate during this period', 'ท่านสามารถเปลี่ยนอัตราเงินสะสมได้ในช่วงเวลา'],
  ok: ['Ok', 'ตกลง'],
});

const page = 'PVD_deposit_rate';

type Params = PageProps<{ data: RateSchedule; otherData: RateSchedule; fromPage: string }>;

/** A new rate of what the member pays in. The code that follows orders it. */
export default function PVD_deposit_rate({ route: { params } }: Params) {
  const t = useText();
  const userRefno = useAppSelector(({ auth }) => auth.userRefNo);
  const { data = {} as Partial<RateSchedule>, otherData, fromPage } = params ?? {};
  const { currentRate, minRate, maxRate, effectiveDate, startDate, endDate } = data;
  const [rate, setRate] = useState('0.00');
  /** Of what was typed last. */
  const [isRight, setRight] = useState<boolean>();
  const type = (text: string) => {
    setRate(text);
    setRight(isWithin(text, data));
  };
  const confirm = () =>
    push('OTP_Transaction', {
      message: 'changeContributionRate',
      data_changeContributionRate: {
        userRefno,
        currentContributionRate: currentRate ?? '',
        newContributionRate: Number(rate),
      },
      otherMessage: page,
      otherData,
    });
  const limits = `${minRate ?? '-'}% - ${maxRate ?? '-'}`;
  return (
    <GreyPage title={t(texts.header)} largeTitle onLeave={fromPage === page ? () => goToTab('Portfolio') : undefined}>
      <Card style={styles.card}>
        <AppText type="b16" role="heading" style={styles.title}>
          {t(texts.title)}
        </AppText>
        <TodayAndNew
          today={String(currentRate ?? '')}
          value={rate}
          field={fields.rate}
          onChange={type}
          onLeave={setRate}
          wrong={isRight === false}
          untouched={isRight === undefined}
          asksFirst
        />
        <ShareNote wrong={isRight === false}>
          {t(texts.between) + t({ english: `${limits} %`, thai: `${limits}%` })}
        </ShareNote>
        <View style={styles.when}>
          <View>
            <AppText type="t12" style={styles.grey}>
              {t(texts.effectiveDate)}
            </AppText>
            <AppText type="b16">{dayInDigits(effectiveDate)}</AppText>
          </View>
          <View>
            <AppText type="t12" style={styles.grey}>
              {t(texts.period)}
            </AppText>
            <AppText type="t14">{`${dayInDigits(startDate)} - ${dayInDigits(endDate)}`}</AppText>
          </View>
        </View>
      </Card>
      <PrimaryButton content={t(texts.ok)} disabled={!isRight} onPress={confirm} style={styles.ok} />
    </GreyPage>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: size(24) },
  title: { marginBottom: size(16) },
  when: { gap: size(16), marginTop: size(24), paddingTop: size(24), borderTopWidth: 1, borderTopColor: tone.line },
  grey: { color: tone.grey },
  ok: { alignSelf: 'center', width: widthPercentageToDP(60), marginTop: size(32) },
});
