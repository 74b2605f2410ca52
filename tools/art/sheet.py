"""Draws pictures of content/art on one sheet for review: large, and at the 110 px of the farthest zoom by day and by night.

    python3 tools/art/sheet.py OUT.png [figures/pig figures/pig+archer buildings/tower-1:whole,roof ...]

"a+b" dresses a in b, ":x,y" shows these parts only, ":-x,y" hides them. Without names: everything.
Needs rsvg-convert, Pillow and NumPy."""
import io
import re
import subprocess
import sys
import xml.etree.ElementTree as ET
from functools import cache

import numpy as np
from PIL import Image, ImageDraw

from materials import ART

SVG = '{http://www.w3.org/2000/svg}'
ORDER = ('cape back lantern tail arm-back forearm-back sleeve-back leg-back leg-front body clothes burst-side ear-back '
         'burst-head head eyes eyes-shut wound-1 wound-2 headgear ear-front tool-back tool arm-front forearm-front '
         'sleeve-front burst-arm').split()
NIGHT = np.array((.36, .44, .74, 1), np.float32)
ET.register_namespace('', SVG[1:-1])


@cache
def read(name):
    """-> viewBox, hidden parts, shapes of <defs>, {part: (parent, pivot, text)}"""
    root = ET.parse(ART / f'{name}.svg').getroot()
    defs = ''.join(ET.tostring(d, 'unicode') for d in root.iter(SVG + 'defs'))
    parts = {g.get('id'): (g.get('data-parent'), tuple(map(float, g.get('data-pivot', '0 0').split())), ET.tostring(g, 'unicode'))
             for g in root.findall(SVG + 'g')}
    return tuple(map(float, root.get('viewBox').split())), root.get('data-hides', '').split(), defs, parts


def figure(names):
    """A body and its clothes -> viewBox, <defs>, parts in drawing order"""
    box, _, defs, parts = read(names[0])
    parts = dict(parts)
    for name in names[1:]:
        _, hidden, more, worn = read(name)
        defs += more
        parts = {i: p for i, p in parts.items() if i not in hidden} | worn
    if names[1:]:
        parts = dict(sorted(parts.items(), key=lambda p: ORDER.index(p[0]) if p[0] in ORDER else len(ORDER)))
    return box, defs, parts


def place(parts, pose, part):
    """The transform of a part in a pose {part: (turn, dx, dy)}; children follow their parents."""
    parent, (x, y), _ = parts.get(part, (None, (0, 0), ''))
    up = place(parts, pose, parent) if parent in parts else place({}, pose, 'root') if part != 'root' else ''
    turn, dx, dy = pose.get(part, (0, 0, 0))
    return f'{up}translate({x + dx} {y + dy})rotate({turn})translate({-x} {-y})' if part in pose else up


def draw(parts, pose=None, keep=lambda part: True):
    return ''.join(f'<g transform="{place(parts, pose or {}, i)}">{text}</g>' for i, (_, _, text) in parts.items() if keep(i))


@cache
def raster(body, box, scale):
    x, y, w, h = box
    text = f'<svg xmlns="{SVG[1:-1]}" viewBox="{x} {y} {w} {h}" width="{w * scale:.0f}" height="{h * scale:.0f}">{body}</svg>'
    png = subprocess.run(['rsvg-convert'], input=text.encode(), stdout=subprocess.PIPE, check=True).stdout
    return np.asarray(Image.open(io.BytesIO(png)).convert('RGBA'), np.float32) / 255


def picture(spec, scale, night=False):
    names, _, chosen = spec.partition(':')
    box, defs, parts = figure(names.split('+'))
    wanted = re.split(',', chosen.lstrip('-')) if chosen else []
    shown = (lambda i: True) if not chosen else (lambda i: i not in wanted) if chosen[0] == '-' else (lambda i: i in wanted)
    lit = raster(defs + draw(parts, keep=lambda i: shown(i) and not i.startswith('glow')), box, scale)
    glow = raster(defs + draw(parts, keep=lambda i: shown(i) and i.startswith('glow')), box, scale)
    image = Image.fromarray(((lit * NIGHT if night else lit) * 255).astype('uint8'))
    image.alpha_composite(Image.fromarray((glow * 255).astype('uint8')))
    return image


def cell(spec, tall):
    """One picture large, and beside it by day and by night at 37 px per unit, so that a pig has 110 px."""
    _, _, w, h = figure(spec.partition(':')[0].split('+'))[0]
    large, small = min(tall / h, 900 / w, 2.2), min(.367, tall / 2 / h, 450 / w)
    big, day, night = picture(spec, large), picture(spec, small), picture(spec, small, True)
    height = max(big.height, 2 * day.height)
    out = Image.new('RGBA', (big.width + day.width + 16, height + 24), '#9dbb8f')
    out.paste('#2c4568', (big.width + 8, height - night.height, out.width, height))
    out.alpha_composite(big, (4, height - big.height))
    out.alpha_composite(day, (big.width + 8, height - night.height - day.height))
    out.alpha_composite(night, (big.width + 8, height - night.height))
    ImageDraw.Draw(out).text((6, height + 6), spec, '#24162c')
    return out


def sheet(specs, width=1900, tall=420):
    rows = [[]]
    for picture_cell in (cell(spec, tall) for spec in specs):
        if rows[-1] and sum(c.width for c in rows[-1]) + picture_cell.width > width:
            rows.append([])
        rows[-1].append(picture_cell)
    heights = [max(c.height for c in row) for row in rows]
    out = Image.new('RGB', (width, sum(heights)), '#9dbb8f')
    for i, row in enumerate(rows):
        for k, c in enumerate(row):
            out.paste(c, (sum(x.width for x in row[:k]), sum(heights[:i + 1]) - c.height))
    return out


def everything():
    for path in sorted(ART.rglob('*.svg')):
        name = path.relative_to(ART).with_suffix('').as_posix()
        dresses = re.search(r'data-dresses="([^"]+)\.svg"', path.read_text())
        yield f'{path.parent.name}/{dresses[1]}+{name}' if dresses else name


if __name__ == '__main__':
    sheet(sys.argv[2:] or list(everything())).save(sys.argv[1])
