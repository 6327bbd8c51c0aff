import { Buffer } from 'node:buffer';

/** A PDF of one A4 page that a JPEG picture fills. */
export function onePagePdf(jpeg, width, height) {
  const [w, h] = [595, 842];
  const paint = `q ${w} 0 0 ${h} 0 0 cm /Page Do Q`;
  const objects = [
    ['<< /Type /Catalog /Pages 2 0 R >>'],
    ['<< /Type /Pages /Kids [3 0 R] /Count 1 >>'],
    [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${w} ${h}] /Resources << /XObject << /Page 4 0 R >> >> /Contents 5 0 R >>`,
    ],
    [
      `<< /Type /XObject /Subtype /Image /Width ${width} /Height ${height} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${jpeg.length} >>`,
      jpeg,
    ],
    [`<< /Length ${paint.length} >>`, Buffer.from(paint)],
  ];
  const parts = [Buffer.from('%PDF-1.4\n')];
  let size = parts[0].length;
  const places = objects.map(([head, stream], i) => {
    const place = size;
    const body = Buffer.concat([
      Buffer.from(`${i + 1} 0 obj\n${head}\n`),
      ...(stream ? [Buffer.from('stream\n'), stream, Buffer.from('\nendstream\n')] : []),
      Buffer.from('endobj\n'),
    ]);
    parts.push(body);
    size += body.length;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const count = objects.length + 1;
  parts.push(
    Buffer.from(
      `xref\n0 ${count}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${size}\n%%EOF\n`,
    ),
  );
  return Buffer.concat(parts);
}
