import type { LanguageCode } from '@/texts/LanguageCode';

/** Asks whether to send something again that may have arrived. */
export const mayHaveArrived: Record<LanguageCode, string> = {
  GER: 'Vielleicht ist es schon angekommen: Beim ersten Mal kam keine Antwort. Noch einmal senden?',
  ENG: 'It may have arrived already: there was no answer the first time. Send it again?',
  ITA: 'Forse è già arrivato: la prima volta non c’è stata risposta. Inviare di nuovo?',
  FRA: "C'est peut-être déjà arrivé : la première fois, il n'y a pas eu de réponse. Envoyer à nouveau ?",
  HNG: 'Lehet, hogy már megérkezett: először nem jött válasz. Elküldöd újra?',
  SP: 'Puede que ya haya llegado: la primera vez no hubo respuesta. ¿Enviar de nuevo?',
  KOR: '이미 전송되었을 수 있습니다. 처음에는 응답이 없었습니다. 다시 보내시겠습니까?',
  JAP: 'すでに届いている可能性があります。最初の送信には応答がありませんでした。もう一度送信しますか？',
  CIN: '可能已经送达：第一次发送时没有收到回应。要再次发送吗？',
  POL: 'Być może już dotarło: za pierwszym razem nie było odpowiedzi. Wysłać ponownie?',
  RUS: 'Возможно, это уже дошло: в первый раз ответа не было. Отправить ещё раз?',
  NLD: 'Misschien is het al aangekomen: de eerste keer kwam er geen antwoord. Opnieuw verzenden?',
  NOR: 'Det kan ha kommet fram allerede: Første gang kom det ikke noe svar. Send på nytt?',
};
