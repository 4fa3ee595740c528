import { DinamicHeader } from '../../components';
import { usePhonesBack } from '../../core/navigation/waysBack';

interface SiteHeaderProps {
  title?: string;
  onBack: () => void;
}

/** The header over another site, to which a link in a chat has led. Both ways back do the same. */
export function SiteHeader({ title, onBack }: SiteHeaderProps) {
  usePhonesBack(onBack);
  return <DinamicHeader title={title} showLine back="always" backHandler={onBack} />;
}
