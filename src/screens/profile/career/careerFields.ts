import { forEdition } from '@/editions/forEdition';

type Field = 'employmentType' | 'activity' | 'chosenActivities' | 'careerLevel' | 'description' | 'company' | 'industry' | 'domain' | 'website' | 'period';

const workKind: Field[] = ['employmentType', 'activity', 'chosenActivities', 'careerLevel'];
const nothingButName: Field[] = [...workKind, 'company', 'industry', 'domain', 'website', 'period'];

const hidden = forEdition<Field[]>([], [
  { editions: ['zurok7', 'marovintel', 'polunvar', 'iwz'], use: nothingButName },
  { editions: ['sunderva'], use: workKind },
  { editions: ['tinrovel'], use: [...workKind, 'domain'] },
  { editions: ['zuw', 'oyx', 'qeo'], use: [...workKind, 'industry', 'website'] },
  { editions: ['wuy'], use: ['activity', 'industry', 'website'] },
  { editions: ['solmiran'], use: ['careerLevel'] },
  { editions: ['iyq'], use: ['careerLevel', 'description', 'industry', 'period'] },
  { editions: ['zaku'], use: ['website'] },
]);

/** The fields of the current position in this edition. Hidden ones keep their stored value. */
export const asksFor = (field: Field) => !hidden.includes(field);

type FurtherField = 'description' | 'company' | 'industry' | 'period';

const hiddenFurther = forEdition<FurtherField[]>([], [
  { editions: ['iyq'], use: ['description'] },
  { editions: ['polunvar', 'marovintel', 'iwz'], use: ['company', 'industry', 'period'] },
  { editions: ['zuw'], use: ['industry'] },
]);

/** The fields of further positions. */
export const asksFurtherFor = (field: FurtherField) => !hiddenFurther.includes(field);
