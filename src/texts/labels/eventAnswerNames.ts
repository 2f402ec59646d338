/*
 * Supplies the pair of answers to an event, in two labels whose names differ only in the case of
 * their first letter. Both draw on the tables below: registration words a firm commitment,
 * interest a loose one. Importing the wrong one compiles all the same, since both have the same
 * shape.
 */
import { editionLabel, inEveryLanguage } from './editionLabel';

/**
 * The usual answers for acceptEventName: qeo, which has no branch there, gets Zusagen and Absagen
 * in German.
 */
const registration = {
  GER: { accept: 'Zusagen', cancel: 'Absagen' },
  ENG: { accept: 'Accept', cancel: 'Cancel' },
  ITA: { accept: 'Impegni', cancel: 'Cancellazioni' },
  FRA: { accept: 'Engagements', cancel: 'Annulations' },
  HNG: { accept: 'Kötelezettségvállalások', cancel: 'Lemondások' },
  SP: { accept: 'Compromisos', cancel: 'Anulaciones' },
  KOR: { accept: '약속', cancel: '취소' },
  JAP: { accept: 'コミットメント', cancel: 'アブサゲン' },
  CIN: { accept: '承诺', cancel: '取消预订' },
  POL: { accept: 'Zobowiązania', cancel: 'Anulowanie' },
  RUS: { accept: 'Принять', cancel: 'Отмена' },
  NLD: { accept: 'Accepteren', cancel: 'Annuleren' },
  NOR: { accept: 'Akseptere', cancel: 'Kansellere' },
};

/**
 * Serves twice: as the usual answers of AcceptEventName and as the branch of acceptEventName for
 * wuk, quistermol and flemi. A change here therefore reaches both labels, and flemi's German
 * registration also reads Interessiert and Nicht interessiert.
 */
const interest = {
  GER: { accept: 'Interessiert', cancel: 'Nicht interessiert' },
  ENG: { accept: 'Interested', cancel: 'Not interested' },
  ITA: { accept: 'Interessato', cancel: 'Non interessato' },
  FRA: { accept: 'Intéressé', cancel: 'Pas intéressé' },
  HNG: { accept: 'Érdeklődik', cancel: 'Nem érdekel' },
  SP: { accept: 'Interesados', cancel: 'No me interesa' },
  KOR: { accept: '관심', cancel: '관심 없음' },
  JAP: { accept: '興味あり', cancel: '興味なし' },
  CIN: { accept: '感兴趣', cancel: '不感兴趣' },
  POL: { accept: 'Zainteresowany', cancel: 'Nie jestem zainteresowany' },
  RUS: { accept: 'Интересует', cancel: 'Неинтересно' },
  NLD: { accept: 'Geïnteresseerd', cancel: 'Niet geïnteresseerd' },
  NOR: { accept: 'Interessert', cancel: 'Ikke interessert' },
};

/** The answers to an event that registers its participants in the app. */
export const acceptEventName = editionLabel(registration, [{ editions: ['wuk', 'quistermol', 'flemi'], use: interest }]);

/** The answers to any other event. */
export const AcceptEventName = editionLabel(interest, [
  { editions: ['qeo'], use: inEveryLanguage({ accept: 'Interessant', cancel: 'Interessant' }) },
]);
