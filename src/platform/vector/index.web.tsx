import { files } from '../files/index.web';
import { SvgFileView } from './SvgFileView';
import type { SvgFileProps } from './types';

export const SvgFile = (props: SvgFileProps) => <SvgFileView {...props} readText={files.readText} />;
