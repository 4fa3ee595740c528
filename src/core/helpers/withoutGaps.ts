import { withoutNullItems } from '../../platform/http/withoutNullItems';

/** Fields that must go back to the server exactly as they came. */
const opaque = ['integracao', 'integracaoPerfil'];

/** A server's answer without the `null` items in its lists. */
export const withoutGaps = <Answer>(answer: Answer) => withoutNullItems(answer, opaque);
