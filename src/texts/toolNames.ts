import type { LanguageCode } from './LanguageCode';
import { useLanguageContext } from './LanguageContext';

/** What screen readers say for the tools of the map, the text editor and the documents, which load late. */
const toolNames = {
  zoomIn: {
    GER: 'Vergrößern', ENG: 'Zoom in', ITA: 'Ingrandisci', FRA: 'Zoom avant', HNG: 'Nagyítás', SP: 'Acercar', KOR: '확대',
    JAP: '拡大', CIN: '放大', POL: 'Powiększ', RUS: 'Увеличить', NLD: 'Inzoomen', NOR: 'Zoom inn',
  },
  zoomOut: {
    GER: 'Verkleinern', ENG: 'Zoom out', ITA: 'Riduci', FRA: 'Zoom arrière', HNG: 'Kicsinyítés', SP: 'Alejar', KOR: '축소',
    JAP: '縮小', CIN: '缩小', POL: 'Pomniejsz', RUS: 'Уменьшить', NLD: 'Uitzoomen', NOR: 'Zoom ut',
  },
  bold: {
    GER: 'Fett', ENG: 'Bold', ITA: 'Grassetto', FRA: 'Gras', HNG: 'Félkövér', SP: 'Negrita', KOR: '굵게', JAP: '太字', CIN: '粗体',
    POL: 'Pogrubienie', RUS: 'Полужирный', NLD: 'Vet', NOR: 'Fet',
  },
  italic: {
    GER: 'Kursiv', ENG: 'Italic', ITA: 'Corsivo', FRA: 'Italique', HNG: 'Dőlt', SP: 'Cursiva', KOR: '기울임꼴', JAP: '斜体', CIN: '斜体',
    POL: 'Kursywa', RUS: 'Курсив', NLD: 'Cursief', NOR: 'Kursiv',
  },
  underline: {
    GER: 'Unterstrichen', ENG: 'Underline', ITA: 'Sottolineato', FRA: 'Souligné', HNG: 'Aláhúzott', SP: 'Subrayado', KOR: '밑줄',
    JAP: '下線', CIN: '下划线', POL: 'Podkreślenie', RUS: 'Подчёркнутый', NLD: 'Onderstreept', NOR: 'Understreket',
  },
  bulletList: {
    GER: 'Aufzählung', ENG: 'Bulleted list', ITA: 'Elenco puntato', FRA: 'Liste à puces', HNG: 'Felsorolás', SP: 'Lista con viñetas',
    KOR: '글머리 기호 목록', JAP: '箇条書き', CIN: '项目符号列表', POL: 'Lista punktowana', RUS: 'Маркированный список', NLD: 'Opsomming', NOR: 'Punktliste',
  },
  orderedList: {
    GER: 'Nummerierte Liste', ENG: 'Numbered list', ITA: 'Elenco numerato', FRA: 'Liste numérotée', HNG: 'Számozott lista',
    SP: 'Lista numerada', KOR: '번호 매기기 목록', JAP: '番号付きリスト', CIN: '编号列表', POL: 'Lista numerowana',
    RUS: 'Нумерованный список', NLD: 'Genummerde lijst', NOR: 'Nummerert liste',
  },
  uploadDocument: {
    GER: 'Dokument hochladen', ENG: 'Upload document', ITA: 'Carica un documento', FRA: 'Importer un document', HNG: 'Dokumentum feltöltése',
    SP: 'Subir un documento', KOR: '문서 업로드', JAP: '文書をアップロード', CIN: '上传文档', POL: 'Prześlij dokument',
    RUS: 'Загрузить документ', NLD: 'Document uploaden', NOR: 'Last opp dokument',
  },
} satisfies Record<string, Record<LanguageCode, string>>;

export function useToolNames() {
  const { langId } = useLanguageContext();
  return (name: keyof typeof toolNames) => toolNames[name][langId];
}
