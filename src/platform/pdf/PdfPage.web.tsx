import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';

interface PdfPageProps {
  document: PDFDocumentProxy;
  number: number;
  width: number;
}

/** One page, drawn once it comes into view. */
export function PdfPage({ document, number, width }: PdfPageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setNear] = useState(false);

  useEffect(() => {
    const element = canvas.current;
    if (!element) return;
    const observer = new IntersectionObserver(([entry]) => entry?.isIntersecting && setNear(true), {
      rootMargin: '100%',
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const element = canvas.current;
    if (!isNear || !element) return;
    let cancel: (() => void) | undefined;
    let current = true;
    document.getPage(number).then((page) => {
      if (!current) return;
      const density = globalThis.devicePixelRatio || 1;
      const viewport = page.getViewport({ scale: (width / page.getViewport({ scale: 1 }).width) * density });
      element.width = viewport.width;
      element.height = viewport.height;
      element.style.height = `${viewport.height / density}px`;
      const drawing = page.render({ canvas: element, viewport });
      cancel = () => drawing.cancel();
      // A drawing that was cancelled for a new one rejects. That is no failure.
      drawing.promise.catch(() => undefined);
    });
    return () => {
      current = false;
      cancel?.();
    };
  }, [document, number, width, isNear]);

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={`Página ${number}`}
      style={{ boxShadow: '0 0 3px #999', display: 'block', flexShrink: 0, height: width * Math.SQRT2, width }}
    />
  );
}
