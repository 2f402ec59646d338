import type { LanguageCode } from './LanguageCode';
import { useLanguageContext } from './LanguageContext';

/** What screen readers say for controls with only an icon. */
const spokenNames = {
  menu: {
    GER: 'Menü', ENG: 'Menu', ITA: 'Menu', FRA: 'Menu', HNG: 'Menü', SP: 'Menú', KOR: '메뉴',
    JAP: 'メニュー', CIN: '菜单', POL: 'Menu', RUS: 'Меню', NLD: 'Menu', NOR: 'Meny',
  },
  back: {
    GER: 'Zurück', ENG: 'Back', ITA: 'Indietro', FRA: 'Retour', HNG: 'Vissza', SP: 'Atrás', KOR: '뒤로',
    JAP: '戻る', CIN: '返回', POL: 'Wstecz', RUS: 'Назад', NLD: 'Terug', NOR: 'Tilbake',
  },
  add: {
    GER: 'Hinzufügen', ENG: 'Add', ITA: 'Aggiungi', FRA: 'Ajouter', HNG: 'Hozzáadás', SP: 'Añadir', KOR: '추가',
    JAP: '追加', CIN: '添加', POL: 'Dodaj', RUS: 'Добавить', NLD: 'Toevoegen', NOR: 'Legg til',
  },
  close: {
    GER: 'Schließen', ENG: 'Close', ITA: 'Chiudi', FRA: 'Fermer', HNG: 'Bezárás', SP: 'Cerrar', KOR: '닫기',
    JAP: '閉じる', CIN: '关闭', POL: 'Zamknij', RUS: 'Закрыть', NLD: 'Sluiten', NOR: 'Lukk',
  },
  clear: {
    GER: 'Eingabe löschen', ENG: 'Clear text', ITA: 'Cancella il testo', FRA: 'Effacer le texte', HNG: 'Szöveg törlése',
    SP: 'Borrar el texto', KOR: '입력 지우기', JAP: '入力を消去', CIN: '清除输入', POL: 'Wyczyść tekst',
    RUS: 'Очистить текст', NLD: 'Tekst wissen', NOR: 'Tøm feltet',
  },
  edit: {
    GER: 'Bearbeiten', ENG: 'Edit', ITA: 'Modifica', FRA: 'Modifier', HNG: 'Szerkesztés', SP: 'Editar', KOR: '편집',
    JAP: '編集', CIN: '编辑', POL: 'Edytuj', RUS: 'Изменить', NLD: 'Bewerken', NOR: 'Rediger',
  },
  remove: {
    GER: 'Entfernen', ENG: 'Remove', ITA: 'Rimuovi', FRA: 'Retirer', HNG: 'Eltávolítás', SP: 'Quitar', KOR: '제거',
    JAP: '削除', CIN: '移除', POL: 'Usuń', RUS: 'Удалить', NLD: 'Verwijderen', NOR: 'Fjern',
  },
  more: {
    GER: 'Weitere Aktionen', ENG: 'More actions', ITA: 'Altre azioni', FRA: 'Autres actions', HNG: 'További műveletek',
    SP: 'Más acciones', KOR: '추가 작업', JAP: 'その他の操作', CIN: '更多操作', POL: 'Więcej działań',
    RUS: 'Другие действия', NLD: 'Meer acties', NOR: 'Flere handlinger',
  },
  showPassword: {
    GER: 'Passwort anzeigen', ENG: 'Show password', ITA: 'Mostra la password', FRA: 'Afficher le mot de passe',
    HNG: 'Jelszó megjelenítése', SP: 'Mostrar la contraseña', KOR: '비밀번호 표시', JAP: 'パスワードを表示', CIN: '显示密码',
    POL: 'Pokaż hasło', RUS: 'Показать пароль', NLD: 'Wachtwoord tonen', NOR: 'Vis passordet',
  },
  like: {
    GER: 'Like', ENG: 'Like', ITA: 'Mi piace', FRA: "J'aime", HNG: 'Tetszik', SP: 'Me gusta', KOR: '좋아요',
    JAP: 'いいね', CIN: '点赞', POL: 'Lubię to', RUS: 'Нравится', NLD: 'Vind ik leuk', NOR: 'Liker',
  },
  picture: {
    GER: 'Bild', ENG: 'Picture', ITA: 'Immagine', FRA: 'Image', HNG: 'Kép', SP: 'Imagen', KOR: '사진',
    JAP: '画像', CIN: '图片', POL: 'Zdjęcie', RUS: 'Изображение', NLD: 'Afbeelding', NOR: 'Bilde',
  },
  playVideo: {
    GER: 'Video abspielen', ENG: 'Play video', ITA: 'Riproduci il video', FRA: 'Lire la vidéo', HNG: 'Videó lejátszása',
    SP: 'Reproducir el vídeo', KOR: '동영상 재생', JAP: '動画を再生', CIN: '播放视频', POL: 'Odtwórz film',
    RUS: 'Воспроизвести видео', NLD: 'Video afspelen', NOR: 'Spill av videoen',
  },
  openFile: {
    GER: 'Datei öffnen', ENG: 'Open file', ITA: 'Apri il file', FRA: 'Ouvrir le fichier', HNG: 'Fájl megnyitása',
    SP: 'Abrir el archivo', KOR: '파일 열기', JAP: 'ファイルを開く', CIN: '打开文件', POL: 'Otwórz plik',
    RUS: 'Открыть файл', NLD: 'Bestand openen', NOR: 'Åpne filen',
  },
  onItsWay: {
    GER: 'Wird gesendet', ENG: 'Being sent', ITA: 'Invio in corso', FRA: 'Envoi en cours', HNG: 'Küldés folyamatban', SP: 'Enviando', KOR: '보내는 중',
    JAP: '送信中', CIN: '正在发送', POL: 'Wysyłanie', RUS: 'Отправляется', NLD: 'Wordt verzonden', NOR: 'Sendes',
  },
  previousTab: {
    GER: 'Vorheriger Tab', ENG: 'Previous tab', ITA: 'Scheda precedente', FRA: 'Onglet précédent', HNG: 'Előző lap', SP: 'Pestaña anterior',
    KOR: '이전 탭', JAP: '前のタブ', CIN: '上一个标签页', POL: 'Poprzednia karta', RUS: 'Предыдущая вкладка', NLD: 'Vorig tabblad', NOR: 'Forrige fane',
  },
  nextTab: {
    GER: 'Nächster Tab', ENG: 'Next tab', ITA: 'Scheda successiva', FRA: 'Onglet suivant', HNG: 'Következő lap', SP: 'Pestaña siguiente',
    KOR: '다음 탭', JAP: '次のタブ', CIN: '下一个标签页', POL: 'Następna karta', RUS: 'Следующая вкладка', NLD: 'Volgend tabblad', NOR: 'Neste fane',
  },
  agenda: {
    GER: 'Agenda', ENG: 'Agenda', ITA: 'Agenda', FRA: 'Agenda', HNG: 'Napirend', SP: 'Agenda', KOR: '일정 목록', JAP: '予定一覧', CIN: '日程',
    POL: 'Agenda', RUS: 'Повестка', NLD: 'Agenda', NOR: 'Agenda',
  },
} satisfies Record<string, Record<LanguageCode, string>>;

/** const spoken = useSpokenNames(); … label={spoken('back')} */
export function useSpokenNames() {
  const { langId } = useLanguageContext();
  return (name: keyof typeof spokenNames) => spokenNames[name][langId];
}
