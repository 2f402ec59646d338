import { refuse } from '../server/answers';
import { put } from '../server/router';

export const documentRoutes = [
  put('/v4/documents/:documentId/:action', ({ data, params: { documentId, action } }) => {
    if (action !== 'seen' && action !== 'downloaded') return refuse(404, `Dokumente kennen kein "${action}".`);
    const document = data.documents.find(documentId);
    return data.documents.change(documentId, { [action]: document[action] + 1 });
  }),
];
