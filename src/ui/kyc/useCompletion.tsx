import { useState } from 'react';
import { nextFrame } from '@/shared/nextFrame';
import { fieldTexts } from '@/shared/texts/fields';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Dialog } from '../Dialog';
import { FullScreenLoader } from '../FullScreenLoader';
import { Over } from '../Over';
import { PrimaryButton } from '../PrimaryButton';
import { waiting } from '../Ring';
import { useLasting } from '../useLasting';
import { useWork } from '../useWork';
import { type Begin, completeData } from './completion';

const texts = textTable({
  title: ['Your details could not be loaded', 'ไม่สามารถโหลดข้อมูลของท่านได้'],
  why: [
    'Nothing is lost. Please check your connection and try again.',
    'ข้อมูลของท่านยังอยู่ครบถ้วน กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  ],
  again: ['Try again', 'ลองอีกครั้ง'],
});

/**
 * The door of a customer of the web platform who has yet to complete their data. `start` leads to where they once stopped;
 * `begin` says where the application begins, and `goOn` leads on where it is in already. The page draws `view`: what waits, and what went wrong.
 */
export function useCompletion() {
  const t = useText();
  const [failed, setFailed] = useState<Parameters<typeof start>>();
  const { start, runs } = useWork(async (begin?: Begin, goOn?: () => unknown) => {
    setFailed(undefined);
    // The questions go out once the page says that it waits.
    await nextFrame();
    const done = await completeData(begin);
    if (!done) setFailed([begin, goOn]);
    else if (done === 'handedIn') goOn?.();
  });
  const close = () => setFailed(undefined);
  const view = (
    <>
      {useLasting(runs) && (
        <Over label={t(waiting)}>
          <FullScreenLoader isLoading />
        </Over>
      )}
      <Dialog
        visible={failed !== undefined}
        title={t(texts.title)}
        text={t(texts.why)}
        onClose={close}
        actions={
          <>
            <PrimaryButton content={t(texts.again)} onPress={() => start(...(failed ?? []))} />
            <PrimaryButton kind="outline" content={t(fieldTexts.cancel)} onPress={close} />
          </>
        }
      />
    </>
  );
  return { start, view };
}
