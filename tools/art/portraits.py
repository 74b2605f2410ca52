"""Makes the portraits in content/art/icons/units from the heads of the figures.

    python3 tools/art/portraits.py [FIGURE...]

Without a name it updates all existing portraits.
"""
import re
import sys

from materials import ART, renew
from sheet import figure

FOLDER = ART / 'icons/units'
HEAD = ('ear-back', 'head', 'eyes', 'headgear', 'ear-front')
# Leaves room for hats, which are wider and taller than heads.
PLACE = 'translate(50 53) scale(.36) translate(-10 220)'


def portrait(dress):
    _, defs, parts = figure(('figures/pig', f'figures/{dress}'))
    shapes = ''.join(text for part, (_, _, text) in parts.items() if part in HEAD)
    shapes = re.sub(r' (id|data-[a-z]+|xmlns)="[^"]*"', '', shapes)
    used = set(re.findall(r'url\(#([^)]+)\)', shapes))
    defs = [d for d in dict.fromkeys(re.findall(r'<\w+Gradient id="[^"]+".*?</\w+Gradient>', defs, re.S))
            if re.search(r'id="([^"]+)"', d)[1] in used]
    return renew('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">\n<defs>\n' + '\n'.join(defs) +
                 f'\n</defs>\n<g id="portrait" transform="{PLACE}">\n{shapes.strip()}\n</g>\n</svg>\n')


for dress in sys.argv[1:] or [file.stem for file in FOLDER.iterdir()]:
    (FOLDER / f'{dress}.svg').write_text(portrait(dress))
