// Why iPhones are asked for camera and photos, in each language of the app under the name that iOS has for it. Nobody is asked for
// the place: Apple wants that reason because Google's map could ask.
const texts = (camera, choose, save, place) => ({
  NSCameraUsageDescription: camera,
  NSPhotoLibraryUsageDescription: choose,
  NSPhotoLibraryAddUsageDescription: save,
  NSLocationWhenInUseUsageDescription: place,
});

const usageTexts = {
  de: texts(
    'Um Fotos für Beiträge, Nachrichten und das Profilbild aufzunehmen.',
    'Um Fotos und Videos für Beiträge, Nachrichten und das Profilbild auszuwählen.',
    'Um Bilder aus der App in deinen Fotos zu sichern.',
    'Nur die Karte könnte deinen Standort zeigen. Die App fragt nicht danach.',
  ),
  en: texts(
    'To take photos for posts, messages and your profile picture.',
    'To choose photos and videos for posts, messages and your profile picture.',
    'To save pictures from the app to your photos.',
    'Only the map could show your location. The app does not ask for it.',
  ),
  it: texts(
    'Per scattare foto da usare nei post, nei messaggi e nel profilo.',
    'Per scegliere foto e video da usare nei post, nei messaggi e nel profilo.',
    "Per salvare le immagini dell'app tra le tue foto.",
    "Solo la mappa potrebbe mostrare la tua posizione. L'app non la richiede.",
  ),
  fr: texts(
    'Pour prendre des photos à utiliser dans vos posts, vos messages et votre profil.',
    'Pour choisir des photos et des vidéos à utiliser dans vos posts, vos messages et votre profil.',
    "Pour enregistrer des images de l'app dans vos photos.",
    "Seule la carte pourrait afficher votre position. L'app ne la demande pas.",
  ),
  hu: texts(
    'Hogy fényképet készíthess a bejegyzéseidhez, az üzeneteidhez és a profilodhoz.',
    'Hogy fényképeket és videókat választhass a bejegyzéseidhez, az üzeneteidhez és a profilodhoz.',
    'Hogy az alkalmazás képeit a fotóid közé menthesd.',
    'Csak a térkép mutathatná a helyzetedet. Az alkalmazás nem kéri el.',
  ),
  es: texts(
    'Para hacer las fotos de tus publicaciones, tus mensajes y tu perfil.',
    'Para elegir las fotos y los vídeos de tus publicaciones, tus mensajes y tu perfil.',
    'Para guardar imágenes de la app en tus fotos.',
    'Solo el mapa podría mostrar tu ubicación. La app no la pide.',
  ),
  ko: texts(
    '게시물, 메시지, 프로필에 사용할 사진을 찍기 위해 필요합니다.',
    '게시물, 메시지, 프로필에 사용할 사진과 동영상을 선택하기 위해 필요합니다.',
    '앱의 이미지를 사진 앱에 저장하기 위해 필요합니다.',
    '위치는 지도에만 표시될 수 있습니다. 앱은 위치를 요청하지 않습니다.',
  ),
  ja: texts(
    '投稿、メッセージ、プロフィールに使う写真を撮影するために使用します。',
    '投稿、メッセージ、プロフィールに使う写真や動画を選ぶために使用します。',
    'アプリ内の画像を写真に保存するために使用します。',
    '位置情報を表示できるのは地図だけです。アプリが位置情報を求めることはありません。',
  ),
  'zh-Hans': texts(
    '用于拍摄帖子、消息和个人资料中的照片。',
    '用于为帖子、消息和个人资料选择照片和视频。',
    '用于将应用中的图片保存到您的相册。',
    '只有地图可能显示您的位置。应用不会请求您的位置。',
  ),
  pl: texts(
    'Aby robić zdjęcia do wpisów, wiadomości i profilu.',
    'Aby wybierać zdjęcia i filmy do wpisów, wiadomości i profilu.',
    'Aby zapisywać obrazy z aplikacji w twojej bibliotece zdjęć.',
    'Tylko mapa mogłaby pokazać twoją lokalizację. Aplikacja o nią nie prosi.',
  ),
  ru: texts(
    'Чтобы делать фотографии для постов, сообщений и профиля.',
    'Чтобы выбирать фотографии и видео для постов, сообщений и профиля.',
    'Чтобы сохранять изображения из приложения в вашей медиатеке.',
    'Только карта могла бы показать ваше местоположение. Приложение его не запрашивает.',
  ),
  nl: texts(
    "Om foto's te maken voor je berichten, je chats en je profiel.",
    "Om foto's en video's te kiezen voor je berichten, je chats en je profiel.",
    "Om afbeeldingen uit de app bij je foto's te bewaren.",
    'Alleen de kaart zou je locatie kunnen tonen. De app vraagt er niet om.',
  ),
  nb: texts(
    'For å ta bilder til innlegg, meldinger og profilen din.',
    'For å velge bilder og videoer til innlegg, meldinger og profilen din.',
    'For å lagre bilder fra appen i bildebiblioteket ditt.',
    'Bare kartet kunne vist posisjonen din. Appen ber ikke om den.',
  ),
};

module.exports = { usageTexts };
