import { accountRoutes } from './routes/account';
import { adRoutes } from './routes/ads';
import { commentRoutes } from './routes/comments';
import { contactRoutes } from './routes/contacts';
import { deviceRoutes } from './routes/devices';
import { documentRoutes } from './routes/documents';
import { eventEditingRoutes } from './routes/eventEditing';
import { eventRoutes } from './routes/events';
import { kreiseRoutes } from './routes/kreise';
import { likeRoutes } from './routes/likes';
import { linkPreviewRoutes } from './routes/linkPreview';
import { mapRoutes } from './routes/map';
import { memberRoutes } from './routes/members';
import { mentoringRoutes } from './routes/mentoring';
import { newPostRoutes } from './routes/newPosts';
import { notificationRoutes } from './routes/notifications';
import { postRoutes } from './routes/posts';
import { searchRoutes } from './routes/search';
import { settingsRoutes } from './routes/settings';
import { uploadRoutes } from './routes/uploads';
import { zorvelRoutes } from './routes/zorvel';
import type { Route } from './server/router';

/** Everything below `/api`. A capability adds the line of its family. */
export const routes: Route[] = [
  ...accountRoutes,
  ...adRoutes,
  ...commentRoutes,
  ...contactRoutes,
  ...deviceRoutes,
  ...documentRoutes,
  ...eventEditingRoutes,
  ...eventRoutes,
  ...kreiseRoutes,
  ...likeRoutes,
  ...linkPreviewRoutes,
  ...mapRoutes,
  ...memberRoutes,
  ...mentoringRoutes,
  ...newPostRoutes,
  ...notificationRoutes,
  ...postRoutes,
  ...searchRoutes,
  ...settingsRoutes,
  ...uploadRoutes,
  ...zorvelRoutes,
];
