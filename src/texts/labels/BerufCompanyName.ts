/*
 * Takes the word from CompanyName, except that zuw reads Arbeitgeber in every language.
 */
import { environment } from '@/platform/environment';
import type { LanguageCode } from '../LanguageCode';
import { CompanyName } from './CompanyName';

export const BerufCompanyName = (language: LanguageCode) =>
  environment.APP_NAME === 'zuw' ? 'Arbeitgeber' : CompanyName(language);
