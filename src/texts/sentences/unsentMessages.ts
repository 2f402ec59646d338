import type { LanguageCode } from '@/texts/LanguageCode';

interface UnsentTexts {
  /** Stands before their number. */
  label: string;
  /** What a sign-out does to them in a browser, and on a phone. */
  deleted: string;
  kept: string;
}

export const unsentMessages: Record<LanguageCode, UnsentTexts> = {
  GER: { label: 'Noch nicht gesendete Chatnachrichten', deleted: 'Beim Ausloggen werden sie gelöscht.', kept: 'Sie werden nach dem nächsten Login gesendet.' },
  ENG: { label: 'Chat messages not sent yet', deleted: 'Logging out deletes them.', kept: 'They will be sent after the next login.' },
  ITA: { label: 'Messaggi di chat non ancora inviati', deleted: 'Con il logout verranno eliminati.', kept: 'Verranno inviati al prossimo accesso.' },
  FRA: { label: 'Messages du chat pas encore envoyés', deleted: 'La déconnexion les supprimera.', kept: 'Ils seront envoyés à la prochaine connexion.' },
  HNG: { label: 'Még el nem küldött csevegőüzenetek', deleted: 'Kijelentkezéskor törlődnek.', kept: 'A következő bejelentkezés után kerülnek elküldésre.' },
  SP: { label: 'Mensajes de chat aún sin enviar', deleted: 'Al cerrar sesión se eliminarán.', kept: 'Se enviarán la próxima vez que inicies sesión.' },
  KOR: { label: '아직 전송되지 않은 채팅 메시지', deleted: '로그아웃하면 삭제됩니다.', kept: '다음 로그인 후 전송됩니다.' },
  JAP: { label: 'まだ送信されていないチャットメッセージ', deleted: 'ログアウトすると削除されます。', kept: '次回のログイン後に送信されます。' },
  CIN: { label: '尚未发送的聊天消息', deleted: '退出登录后将被删除。', kept: '下次登录后会发送。' },
  POL: { label: 'Niewysłane jeszcze wiadomości na czacie', deleted: 'Wylogowanie je usunie.', kept: 'Zostaną wysłane po następnym zalogowaniu.' },
  RUS: { label: 'Ещё не отправленные сообщения в чате', deleted: 'При выходе они будут удалены.', kept: 'Они будут отправлены после следующего входа.' },
  NLD: { label: 'Nog niet verzonden chatberichten', deleted: 'Bij het afmelden worden ze verwijderd.', kept: 'Ze worden verzonden zodra je je weer aanmeldt.' },
  NOR: { label: 'Chatmeldinger som ikke er sendt ennå', deleted: 'De slettes når du logger ut.', kept: 'De sendes etter neste innlogging.' },
};
