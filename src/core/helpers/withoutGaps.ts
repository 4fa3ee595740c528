import { withoutNullItems } from '../../platform/http/withoutNullItems';

/** Fields that are only handed back to the server, and so stay exactly as they came. */
const opaque = ['integracao', 'integracaoPerfil'];

/** What a server has answered, as the application works with it. */
export const withoutGaps = <Answer>(answer: Answer) => withoutNullItems(answer, opaque);
