import type { LanguageCode } from '@/texts/LanguageCode';

/** For a sign-in that the device has no room for. */
export const storageFull: Record<LanguageCode, string> = {
  GER: 'Der Speicher des Geräts ist voll. Bitte Platz schaffen und erneut anmelden.',
  ENG: "The device's storage is full. Please free up some space and log in again.",
  ITA: 'La memoria del dispositivo è piena. Libera spazio e accedi di nuovo.',
  FRA: "La mémoire de l'appareil est pleine. Libérez de l'espace, puis reconnectez-vous.",
  HNG: 'Az eszköz tárhelye megtelt. Szabadítson fel helyet, majd jelentkezzen be újra.',
  SP: 'El almacenamiento del dispositivo está lleno. Libera espacio y vuelve a iniciar sesión.',
  KOR: '기기의 저장 공간이 가득 찼습니다. 공간을 확보한 후 다시 로그인해 주세요.',
  JAP: '端末の空き容量がありません。容量を確保してから、もう一度ログインしてください。',
  CIN: '设备存储空间已满。请释放空间后重新登录。',
  POL: 'Pamięć urządzenia jest pełna. Zwolnij miejsce i zaloguj się ponownie.',
  RUS: 'Память устройства заполнена. Освободите место и войдите снова.',
  NLD: 'De opslag van het apparaat is vol. Maak ruimte vrij en log opnieuw in.',
  NOR: 'Lagringsplassen på enheten er full. Frigjør plass og logg inn på nytt.',
};
