/*
 * Creates posts, along with the subjects and social media texts that go with them. A post is
 * checked completely before the first record is added: the author, the circles, the right to write
 * in them and the suggested subject. Then one independent post per target is stored and returned,
 * so the answer is an array even for a single one.
 */
import type { PostEntity, SocialMedia } from '../../src/api/posts';
import type { Kreis } from '../data/kreise';
import { refuse } from '../server/answers';
import { post } from '../server/router';
import { mayPost } from './kreise';
import { newPolls } from './polls';
import { postRecord } from './posts';

/** The circle whose posts may be shown on the association's own channels. */
const reposted = 'schwammstadt';

export const newPostRoutes = [
  /** One post for each circle, or one for everybody. */
  post('/v4/post', (call) => {
    const { data, me, sent } = call;
    const { post_type = 'news', poster, content = '', showToGuests = 'yes', questions = [], subject, subjectId, images = [], videos = [], documents = [] } = sent<PostEntity>();
    if (me.isGuest) return refuse(403, 'Nur Mitglieder können Beiträge verfassen.');
    if (poster !== me._id) return refuse(403, 'Beiträge schreibt jeder im eigenen Namen.');
    // The single undefined stands for everybody and leads to one post without a circle. Otherwise
    // there is one place per id, so two circles give two posts.
    const places = post_type === 'news' ? [undefined] : post_type.map((id): Kreis => data.kreise.find(id));
    if (places.length === 0) return refuse(400, 'Bitte wähle einen Kreis.');
    // Checked for all places before anything is stored. If one of three circles is closed to the
    // member, none of them gets the post.
    if (places.some((kreis) => kreis && !mayPost(kreis, me))) return refuse(403, 'In diesem Kreis darfst du nicht schreiben.');
    // No subjectId is fine, and the typed subject is used. An id that no longer exists is refused
    // instead of falling back to that text.
    const suggested = subjectId === undefined ? undefined : (data.subjects.get(subjectId) ?? refuse(400, 'Dieser Betreff ist nicht mehr da.'));
    return places.map((kreis) => {
      // newPolls runs once per place, so each copy has its own question and option ids and its
      // votes are counted apart. Any showToGuests other than 'no' is stored as 'yes'.
      const created = data.posts.add({
        sender: me._id,
        content,
        post_type: kreis?._id ?? 'news',
        showToGuests: showToGuests === 'no' ? 'no' : 'yes',
        questions: newPolls(questions as Parameters<typeof newPolls>[0]),
        subject: suggested?.subject ?? subject,
        images,
        videos,
        documents,
      });
      return { ...postRecord(call, created), socialPosting: kreis?._id === reposted ? true : undefined };
    });
  }),
  post('/v2/post/subject', ({ data, sent }) => {
    const { prompt = '' } = sent<{ prompt: string }>();
    // Takes the first six words: "Wir pflanzen morgen drei Bäume am Bahnhof" becomes "Wir pflanzen
    // morgen drei Bäume am …". The dots are added to shorter prompts too.
    const { _id, subject } = data.subjects.add({ subject: `${prompt.split(/\s+/).slice(0, 6).join(' ')} …` });
    return { _id, subject };
  }),
  post('/v4/social-media/generate-text', ({ sent }) => ({ text: `${sent<{ originalText: string }>().originalText ?? ''} 🌿 #Schwammstadt` })),
  post('/v4/social-media/post', ({ data, me, sent }) => {
    const { kreise = [], caption = '', media = [] } = sent<{ kreise: string[]; caption: string; media: SocialMedia[] }>();
    if (media.length === 0) return refuse(400, 'Es fehlt ein Bild.');
    return data.socialPosts.add({ kreise, caption, media, sender: me._id });
  }),
];
