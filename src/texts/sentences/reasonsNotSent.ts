import type { LanguageCode } from '@/texts/LanguageCode';

/** To a mentor whose reasons for declining can't reach the mentee: he has no chat yet. */
export const reasonsNotSent: Record<LanguageCode, string> = {
  GER: 'Die Anfrage ist abgelehnt, aber die Begründung konnte nicht gesendet werden: Dieses Mitglied hat noch keinen Chat. Sie steht weiter im Eingabefeld für private Nachrichten.',
  ENG: "The request has been declined, but your reasons could not be sent: this member doesn't have a chat yet. They are kept in the input field for private messages.",
  ITA: 'La richiesta è stata rifiutata, ma la motivazione non è stata inviata: questo membro non ha ancora una chat. Rimane nel campo dei messaggi privati.',
  FRA: "La demande est refusée, mais les raisons n'ont pas pu être envoyées : ce membre n'a pas encore de chat. Elles restent dans le champ de saisie des messages privés.",
  HNG: 'A kérés el lett utasítva, de az indoklást nem sikerült elküldeni: ennek a tagnak még nincs chatje. A szöveg megmarad a privát üzenetek beviteli mezőjében.',
  SP: 'La solicitud se ha rechazado, pero no se han podido enviar los motivos: este miembro aún no tiene chat. Se conservan en el campo de mensajes privados.',
  KOR: '요청은 거절되었지만 사유를 보낼 수 없었습니다. 이 회원은 아직 채팅을 사용할 수 없습니다. 사유는 개인 메시지 입력란에 남아 있습니다.',
  JAP: 'リクエストは拒否されましたが、理由を送信できませんでした。このメンバーはまだチャットを利用できません。理由は個人メッセージの入力欄に残っています。',
  CIN: '请求已被拒绝，但理由未能发送：该成员尚未开通聊天。理由保留在私信输入框中。',
  POL: 'Prośba została odrzucona, ale nie udało się wysłać uzasadnienia: ta osoba nie ma jeszcze czatu. Pozostaje ono w polu wiadomości prywatnych.',
  RUS: 'Запрос отклонён, но отправить причины не удалось: у этого участника ещё нет чата. Они сохранены в поле ввода личных сообщений.',
  NLD: 'Het verzoek is afgewezen, maar de redenen konden niet worden verzonden: dit lid heeft nog geen chat. Ze blijven in het invoerveld voor privéberichten staan.',
  NOR: 'Forespørselen er avslått, men begrunnelsen kunne ikke sendes: Dette medlemmet har ingen chat ennå. Den blir stående i feltet for private meldinger.',
};
