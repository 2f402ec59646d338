/*
 * Names group chats in the requested language, as a plural, a singular and in some languages a
 * singular with its article. Four editions depart from the usual words, two of them sharing a
 * branch.
 */
import { editionLabel } from './editionLabel';
import { plural } from './plural';

/**
 * With one argument plural() uses it for both numbers, so ITA has Chat di gruppo as multi and
 * single. The third argument adds singleArticle. Languages without it have no such key, and
 * because editionLabel returns the type of the requested language, code that reads singleArticle
 * compiles just for languages that have it.
 */
const defaults = {
  GER: plural('Gruppenchats', 'Gruppenchat', 'diesen Gruppenchat'),
  ENG: plural('Group chats', 'Group chat'),
  ITA: plural('Chat di gruppo'),
  FRA: plural('Chats de groupe', 'Chat de groupe'),
  HNG: plural('Csoportos beszélgetések', 'Csoportos csevegés'),
  SP: plural('Chats de grupo', 'Chat en grupo', 'este chat de grupo'),
  KOR: plural('그룹 채팅', '그룹 채팅', '이 그룹 채팅'),
  JAP: plural('グループチャット', 'グループチャット', 'このグループチャット'),
  CIN: plural('群组聊天', '群组聊天', '这个群聊'),
  POL: plural('Czaty grupowe', 'Czat grupowy', 'ten czat grupowy'),
  RUS: plural('Групповые чаты', 'Групповой чат', 'этот групповой чат'),
  NLD: plural('Groepschats'),
  NOR: plural('Gruppesamtaler', 'Gruppesamtale'),
};

/**
 * The branches give singleArticle in the same seven languages as defaults, so a caller can rely on
 * it whatever the edition. zelo changes German alone and takes the rest from the spread:
 * KreiseName('ENG') still has Group chats there.
 */
export const KreiseName = editionLabel(defaults, [
  {
    editions: ['zurok7', 'falmidoqu'],
    use: {
      GER: plural('Gruppen', 'Gruppe', 'diese Gruppe'),
      ENG: plural('Groups', 'Group'),
      ITA: plural('Gruppi', 'Gruppo'),
      FRA: plural('Groupes', 'Groupe'),
      HNG: plural('Csoportok', 'Csoport'),
      SP: plural('Grupos', 'Grupo', 'este grupo'),
      KOR: plural('그룹', '그룹', '이 그룹'),
      JAP: plural('グループ', 'グループ', 'このグループ'),
      CIN: plural('群组', '群组', '这个群组'),
      POL: plural('Grupy', 'Grupa', 'tej grupy'),
      RUS: plural('Группы', 'Группа', 'эту группу'),
      NLD: plural('Groepen', 'Groep'),
      NOR: plural('Grupper', 'Gruppe'),
    },
  },
  {
    editions: ['kue'],
    use: {
      GER: plural('Gruppenchats und AGs', 'Gruppenchat und AG', 'diesen Gruppenchat'),
      ENG: plural('Groups', 'Group'),
      ITA: plural('Gruppi', 'Gruppo'),
      FRA: plural('Groupes', 'Groupe'),
      HNG: plural('Csoportok', 'Csoport'),
      SP: plural('Chats de grupo y grupos de trabajo', 'Chat de grupo y grupo de trabajo', 'este chat de grupo'),
      KOR: plural('그룹 채팅 및 실무 그룹', '그룹 채팅 및 실무 그룹', '이 그룹 채팅'),
      JAP: plural('グループチャットとワーキンググループ', 'グループチャットとワーキンググループ', 'このグループチャット'),
      CIN: plural('群组聊天和工作组', '群组聊天和工作组', '这个群聊'),
      POL: plural('Czaty grupowe i grupy robocze', 'Czat grupowy i grupa robocza', 'tego czatu grupowego'),
      RUS: plural('Групповые чаты и рабочие группы', 'Групповой чат и рабочая группа', 'этот групповой чат'),
      NLD: plural('Groepen', 'Groep'),
      NOR: plural('Grupper', 'Gruppe'),
    },
  },
  {
    editions: ['zelo'],
    use: {
      ...defaults,
      GER: plural('Gruppen', 'Gruppen', 'diesen Gruppen'),
    },
  },
]);
