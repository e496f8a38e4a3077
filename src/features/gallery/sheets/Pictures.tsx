/*
 * Shows the app's drawings as tiles at several widths, on blue and on white, and the photo box in
 * three states. The drawings are gathered into records of name and drawing, and Drawings turns
 * such a record into a titled block of Picture tiles. Lists of pages are made into records first,
 * by pages. Nothing here keeps state, and the handlers given to the photo boxes do nothing.
 */
import counter from '@/assets/pictures/counter';
import digitalId from '@/assets/pictures/digital-id';
import assessment from '@/assets/pictures/notice-assessment';
import deleted from '@/assets/pictures/notice-deleted';
import device from '@/assets/pictures/notice-device';
import empty from '@/assets/pictures/notice-empty';
import limit from '@/assets/pictures/notice-limit';
import locked from '@/assets/pictures/notice-locked';
import mail from '@/assets/pictures/notice-mail';
import maintenance from '@/assets/pictures/notice-maintenance';
import notFound from '@/assets/pictures/notice-not-found';
import offline from '@/assets/pictures/notice-offline';
import otp from '@/assets/pictures/notice-otp';
import question from '@/assets/pictures/notice-question';
import refused from '@/assets/pictures/notice-refused';
import retirement from '@/assets/pictures/notice-retirement';
import secure from '@/assets/pictures/notice-secure';
import success from '@/assets/pictures/notice-success';
import update from '@/assets/pictures/notice-update';
import verified from '@/assets/pictures/notice-verified';
import waiting from '@/assets/pictures/notice-waiting';
import warning from '@/assets/pictures/notice-warning';
import bankBook from '@/assets/pictures/photo-bank-book';
import cardBack from '@/assets/pictures/photo-card-back';
import cardFront from '@/assets/pictures/photo-card-front';
import frameCard from '@/assets/pictures/photo-frame-card';
import frameFace from '@/assets/pictures/photo-frame-face';
import laserCode from '@/assets/pictures/photo-laser-code';
import passport from '@/assets/pictures/photo-passport';
import selfieCard from '@/assets/pictures/photo-selfie-card';
import selfiePassport from '@/assets/pictures/photo-selfie-passport';
import steps from '@/assets/pictures/steps';
import { Card } from '@/ui/Card';
import { PhotoBox } from '@/ui/pictures/PhotoBox';
import { Picture } from '@/ui/pictures/Picture';
import { size } from '@/ui/theme';
import { drawn, OnBlue, Part, Tiles } from '../Part';

/**
 * A notice has to be entered here to be shown. Three blocks read this record: at 96 and at 48 on
 * blue, and at 96 on white.
 */
const notices = {
  assessment,
  deleted,
  device,
  empty,
  limit,
  locked,
  mail,
  maintenance,
  notFound,
  offline,
  otp,
  question,
  refused,
  retirement,
  secure,
  success,
  update,
  verified,
  waiting,
  warning,
};
/**
 * selfieCard and laserCode appear twice: here at 148 on blue, and at 96 on white after the
 * notices.
 */
const photos = { bankBook, cardBack, cardFront, frameCard, frameFace, laserCode, passport, selfieCard, selfiePassport };
/**
 * Numbers the drawings from 1, while index starts at 0: a list of two becomes a record with the
 * keys 1 and 2. Drawings takes a record and no list, so counter and digitalId pass through here;
 * steps is handed over as it is.
 */
const pages = (list: readonly string[]) => Object.fromEntries(list.map((page, index) => [index + 1, page]));

interface Props {
  name: string;
  of: Readonly<Record<string, string>>;
  /**
   * Before scaling: the note shows this very number, while the picture gets size(width).
   */
  width: number;
  columns: number;
  /**
   * Must agree with the OnBlue or Card around the block. Left out, it counts as blue, so the block
   * inside the Card has to say white.
   */
  on?: 'blue' | 'white';
}

const Drawings = ({ name, of, width, columns, on = 'blue' }: Props) => (
  <Part name={name} note={`${width}`} onBlue={on === 'blue'}>
    <Tiles
      columns={columns}
      onBlue={on === 'blue'}
      of={drawn(of, (drawing) => <Picture of={drawing} on={on} width={size(width)} />)}
    />
  </Part>
);

/**
 * Spread into the three photo boxes, so that a press there has no effect.
 */
const ways = { onCameraPress() {}, onUploadPress() {} };

/** The illustrations, on both grounds, and the frame for photographs. */
export default function Pictures() {
  return (
    <>
      <OnBlue>
        <Drawings name="notice-…" of={notices} width={96} columns={3} />
        <Drawings name="notice-…" of={notices} width={48} columns={4} />
        <Drawings name="photo-…" of={photos} width={148} columns={2} />
        <Drawings name="counter" of={pages(counter)} width={148} columns={2} />
        <Drawings name="digital-id" of={pages(digitalId)} width={148} columns={2} />
        <Drawings name="steps" of={steps} width={55} columns={3} />
      </OnBlue>
      <Card>
        <Drawings name="on white" of={{ ...notices, selfieCard, laserCode }} width={96} columns={3} on="white" />
      </Card>
      <Part name="PhotoBox">
        <PhotoBox {...ways} checkImage="id_front_default">
          checkImage
        </PhotoBox>
        <PhotoBox {...ways} loading>
          loading
        </PhotoBox>
        <PhotoBox {...ways} checkImage="id_selfie_default" disabled>
          disabled
        </PhotoBox>
      </Part>
    </>
  );
}
