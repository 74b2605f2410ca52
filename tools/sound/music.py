"""The music. Notes and echo that reach past the end of a loop continue at its beginning."""
import numpy as np

from instruments import TAKES, bell, chance, drum, flute, horn, lute, shaker, strings
from synth import band, filtered, frames, lay, room

CHORDS = {
    "G": "G2 D3 G3 B3 D4 G4", "G/B": "B2 D3 G3 B3 D4 G4", "C": "C3 G3 C4 E4 G4 C5", "D": "D3 A3 D4 F#4 A4 D5",
    "Em": "E2 B2 E3 G3 B3 E4", "Am": "A2 E3 A3 C4 E4 A4", "Bm": "B2 F#3 B3 D4 F#4 B4", "D/F#": "F#2 D3 A3 D4 F#4 A4",
    "Dm": "D2 A2 D3 F3 A3 D4", "Bb": "Bb2 F3 Bb3 D4 F4 Bb4", "Gm": "G2 D3 G3 Bb3 D4 G4", "A": "A2 E3 A3 C#4 E4 A4",
    "A5": "A2 E3 A3 E4 A4 E5", "Eb": "Eb2 Bb2 Eb3 G3 Bb3 Eb4", "F": "F2 C3 F3 A3 C4 F4", "Dm/C": "C3 A3 D4 F4 A4 D5",
    "B": "B2 F#3 B3 D#4 F#4 B4",
}


class Score:
    """A loop of bars. Times are counted in eighths."""

    def __init__(self, name, bars, eighths, tempo):
        self.eighths = eighths
        self.step = 30 / tempo
        self.rng = chance("score", name)
        self.sides = np.zeros((frames(bars * eighths * self.step), 2))

    def put(self, sound, bar, eighth=0.0, side=0.0, gain=1.0, loose=0.008):
        at = (bar * self.eighths + eighth) * self.step + self.rng.normal(0, loose)
        lay(self.sides, sound, at, side, gain)

    def tune(self, instrument, bar, notes, side=0.0, gain=1.0, force=0.7, up=0):
        """Notes as "D4:2 -:1", with their lengths in eighths. The | between bars has no effect."""
        eighth = 0
        for word in notes.replace("|", " ").split():
            name, length = word.split(":")
            length = float(length)
            if name != "-":
                name = name[:-1] + str(int(name[-1]) + up)
                weight = force * (1.08 if eighth % self.eighths == 0 else 0.95)
                sound = instrument(name, length * self.step, round(weight, 1), int(self.rng.integers(TAKES)))
                self.put(sound, bar, eighth, side, gain * self.rng.uniform(0.9, 1.05))
            eighth += length

    def chords(self, bar, names, pattern, gain=0.4, side=-0.25, force=0.5):
        """One chord per bar, with its strings plucked in the order of the pattern. A dot is a rest."""
        for offset, name in enumerate(names.split()):
            strings_of = CHORDS[name].split()
            for eighth, string in enumerate(pattern.split()):
                if string == ".":
                    continue
                rings = (self.eighths - eighth) * self.step if string == "0" else 3 * self.step
                weight = force + (0.2 if eighth == 0 else self.rng.uniform(-0.1, 0.1))
                sound = lute(strings_of[int(string)], round(rings, 2), round(weight, 1), int(self.rng.integers(TAKES)))
                self.put(sound, bar + offset, eighth, side, 0.6 * gain)

    def pad(self, bar, names, which=(1, 3), gain=0.3, force=0.4):
        for offset, name in enumerate(names.split()):
            for place, string in enumerate(which):
                sound = strings(CHORDS[name].split()[string], self.eighths * self.step, force, string % TAKES)
                self.put(sound, bar + offset, 0, (-0.5, 0.5, 0.0)[place], gain, loose=0.02)

    def beat(self, bar, bars, pattern, gain=0.4):
        """One letter per eighth: L low, l low and soft, r rim, b brush, s shaker."""
        hits = {"L": (drum, "low", 0.9), "l": (drum, "low", 0.5), "r": (drum, "rim", 0.5), "b": (drum, "brush", 0.6), "s": (shaker, 0.6)}
        for offset in range(bars):
            for eighth, letter in enumerate(pattern.split()[offset % len(pattern.split())]):
                if letter in hits:
                    instrument, *how = hits[letter]
                    self.put(instrument(*how, int(self.rng.integers(TAKES))), bar + offset, eighth, 0.12, gain * self.rng.uniform(0.8, 1.05))

    def loop(self, wet, seconds=1.8, dark=3200):
        sound = room(self.sides, self.rng, seconds, wet, dark, around=True)
        return np.stack([filtered(sound[:, side], band(38, 15000, 2), around=True) for side in range(2)], axis=1)


THEME = "D4:1 G4:1 B4:2 A4:1 G4:1 | B4:4 G4:1 A4:1 | C5:2 B4:1 A4:1 G4:1 E4:1 | A4:4 D4:2 |" \
        "D4:1 G4:1 B4:2 D5:1 B4:1 | E5:3 D5:1 B4:2 | C5:2 A4:1 B4:1 A4:1 F#4:1 | G4:6"
THEME_DANCING = "D4:1 G4:1 B4:1 C5:1 B4:1 G4:1 | E4:1 G4:1 B4:2 A4:1 G4:1 | C5:1 D5:1 E5:2 D5:1 C5:1 | A4:1 B4:1 A4:2 F#4:2 |" \
                "G4:1 A4:1 B4:2 D5:2 | E5:2 G5:1 E5:1 D5:1 B4:1 | C5:1 B4:1 A4:2 F#4:1 A4:1 | G4:6"
THEME_BELOW = "B3:1 D4:1 G4:2 F#4:1 D4:1 | G4:4 E4:1 F#4:1 | E4:2 G4:1 F#4:1 E4:1 C4:1 | F#4:4 A3:2 |" \
              "B3:1 D4:1 G4:2 B4:1 G4:1 | G4:3 F#4:1 G4:2 | E4:2 F#4:1 G4:1 F#4:1 D4:1 | B3:6"
THEME_CHORDS = "G Em C D G Em D G"
HILLS = "E5:3 F#5:1 G5:2 | E5:3 D5:1 C5:2 | D5:3 B4:1 G4:2 | A4:4 B4:1 C5:1 | B4:3 G4:1 E4:2 | G4:3 A4:1 B4:1 C5:1 | C5:2 B4:2 A4:2 | A4:4 F#4:2"
HILLS_CHORDS = "Em C G D Em C Am D"
BROOK = "G4:2 C5:2 E5:2 | D5:4 B4:2 | C5:2 A4:2 E5:2 | B4:5 A4:1 | G4:2 A4:1 B4:1 C5:2 | D5:3 E5:1 D5:1 B4:1 | A4:2 B4:1 A4:1 F#4:2 | A4:3 F#4:1 E4:1 D4:1"
BROOK_CHORDS = "C G Am Em C G/B D D"


def day():
    """A walk through the settlement in the morning: a lute, a low flute, a little drum."""
    score = Score("day", bars=68, eighths=6, tempo=96)
    plain, rolling, sparse = "0 . 2 3 4 3", "0 2 3 4 3 2", "0 . 3 . 4 ."
    bar = 0
    score.chords(bar, "G C G D", rolling)
    bar += 4
    score.chords(bar, THEME_CHORDS, sparse)
    score.tune(lute, bar, THEME, side=0.2)
    bar += 8
    score.chords(bar, THEME_CHORDS, plain)
    score.tune(lute, bar, THEME_DANCING, side=0.2)
    score.tune(flute, bar, "D4:6 | E4:6 | G4:6 | F#4:4 -:2 | D4:6 | E4:6 | F#4:6 | G4:5 -:1", side=0.45, gain=0.16, force=0.3)
    score.beat(bar, 8, "l.b.b. l..b.s")
    bar += 8
    score.chords(bar, HILLS_CHORDS, rolling)
    score.pad(bar, HILLS_CHORDS, gain=0.16)
    score.tune(flute, bar, HILLS, side=0.3, gain=0.42, force=0.6, up=-1)
    bar += 8
    score.chords(bar, THEME_CHORDS, plain)
    score.tune(lute, bar, THEME, side=0.25)
    score.tune(lute, bar, THEME_BELOW, side=-0.05, gain=0.55, force=0.5)
    score.beat(bar, 8, "l.s.s. l.bsb.")
    bar += 8
    score.chords(bar, BROOK_CHORDS, rolling)
    score.tune(lute, bar, BROOK, side=0.2, gain=0.95)
    score.pad(bar, BROOK_CHORDS, which=(2, 4), gain=0.15)
    bar += 8
    score.chords(bar, HILLS_CHORDS, plain)
    score.tune(flute, bar, HILLS, side=0.35, gain=0.40, force=0.6, up=-1)
    score.tune(lute, bar, "-:3 B4:1 E5:2 | -:3 G4:1 C5:2 | -:3 D5:1 B4:2 | -:2 F#4:1 A4:1 D5:2 | -:3 B4:1 G4:2 | -:3 E5:1 C5:2 | -:4 E5:2 | D5:1 C5:1 B4:1 A4:1 F#4:2",
               side=0.1, gain=0.6, force=0.5)
    score.beat(bar, 8, "l.b.bs l..b..")
    bar += 8
    score.chords(bar, THEME_CHORDS, rolling)
    score.tune(lute, bar, THEME_DANCING, side=0.2)
    score.tune(flute, bar, THEME, side=0.4, gain=0.24, force=0.4)
    score.beat(bar, 8, "l.s.bs l.bsb.")
    bar += 8
    score.chords(bar, "C G/B Am D C G D G", sparse)
    score.tune(flute, bar, "E4:3 D4:1 C4:2 | D4:6 | C4:3 D4:1 E4:2 | F#4:5 -:1 | E4:2 G4:2 E4:2 | D4:4 B3:2 | A3:3 B3:1 A3:2 | G3:5 -:1", side=0.3, gain=0.36, force=0.5)
    return score.loop(wet=0.22)


def night():
    """The watch on the wall: a drum like a heartbeat, restless low strings and a hesitant flute."""
    score = Score("night", bars=36, eighths=8, tempo=68)
    creeping, restless = "0 . 2 . 3 . 2 .", "0 1 2 1 3 1 2 1"
    heart, steps = "L.l..... L.l...r.", "L.l.r.l. L.l.r.lb"
    fear = "A4:5 Bb4:1 A4:2 | F4:6 -:2 | E4:3 F4:1 G4:2 F4:2 | E4:7 -:1"
    wall = "D4:4 F4:2 E4:2 | D4:3 C4:1 D4:4 | Bb3:4 D4:2 F4:2 | A4:4 G4:2 F4:2 | E4:3 F4:1 G4:4 | Bb4:3 A4:1 G4:2 F4:2 | E4:4 C#4:4 | D4:7 -:1"

    score.pad(0, "Dm Dm Dm Dm", which=(0, 1), gain=0.30)
    score.beat(0, 4, heart, gain=0.5)
    score.chords(0, "Dm Dm Dm Dm", "0 . . . 3 . 2 .", gain=0.45)

    score.pad(4, "Dm Dm A5 A5 Dm Gm Eb A5", which=(0, 1), gain=0.28)
    score.chords(4, "Dm Dm A5 A5 Dm Gm Eb A5", creeping, gain=0.48)
    score.tune(flute, 4, fear, side=0.35, gain=0.34, force=0.5, up=-1)
    score.beat(4, 8, heart, gain=0.5)

    score.pad(12, "Dm Dm/C Bb A Gm Gm A Dm", which=(0, 2, 3), gain=0.24)
    score.chords(12, "Dm Dm/C Bb A Gm Gm A Dm", restless, gain=0.40)
    score.tune(flute, 12, wall, side=0.3, gain=0.38, force=0.6)
    score.beat(12, 8, steps, gain=0.5)

    score.beat(20, 4, "L.l.L.lr l.l...rb", gain=0.55)
    score.chords(20, "Dm Dm Eb Dm", "0 . . 1 . . 2 .", gain=0.5)
    score.pad(20, "Dm Dm Eb Dm", which=(0,), gain=0.30)

    score.pad(24, "Bb F Gm A5 Bb F A A", which=(0, 2, 4), gain=0.22)
    score.chords(24, "Bb F Gm A5 Bb F A A", creeping, gain=0.42)
    score.tune(lute, 24, "D5:3 C5:1 Bb4:4 | C5:3 A4:1 F4:4 | Bb4:2 A4:2 G4:4 | A4:8 | D5:3 E5:1 F5:4 | C5:3 D5:1 C5:2 A4:2 | G4:2 F4:2 E4:4 | C#4:8", side=0.2, gain=0.7, force=0.6)
    score.tune(flute, 28, "F4:8 | F4:6 -:2 | A4:8 | E4:6 -:2", side=0.45, gain=0.22, force=0.4)
    score.beat(24, 8, steps, gain=0.45)

    score.pad(32, "Dm Dm Dm Dm", which=(0, 1), gain=0.28)
    score.tune(flute, 32, fear, side=0.35, gain=0.32, force=0.5, up=-1)
    score.chords(32, "Dm Dm A5 A5", "0 . . . 3 . . .", gain=0.42)
    score.beat(32, 4, heart, gain=0.5)
    return score.loop(wet=0.34, seconds=2.6, dark=2400)


def menu():
    """The day's theme, slower and with strings."""
    score = Score("menu", bars=32, eighths=8, tempo=76)
    picked, wide = "0 2 3 4 5 4 3 2", "0 . 3 4 . 3 . 2"
    told = "D4:2 G4:2 B4:3 A4:1 | G4:2 B4:6 | C5:3 B4:1 A4:2 G4:2 | A4:6 D4:2 | D4:2 G4:2 B4:2 D5:2 | E5:4 D5:2 B4:2 | C5:3 A4:1 B4:2 F#4:2 | G4:8"
    sung = "B4:4 G4:2 A4:2 | B4:3 C5:1 D5:4 | E5:4 D5:2 C5:2 | B4:6 -:2 | C5:3 B4:1 A4:2 G4:2 | B4:4 G4:4 | A4:3 B4:1 A4:2 F#4:2 | D4:6 -:2"
    told_chords, sung_chords = "G Em C D G Em D G", "Em G C G Am Em D D"

    score.chords(0, told_chords, wide)
    score.tune(lute, 0, told, side=0.2)
    score.pad(4, "G Em D G", which=(1, 3), gain=0.16)

    score.chords(8, sung_chords, picked)
    score.pad(8, sung_chords, which=(1, 3), gain=0.20)
    score.tune(flute, 8, sung, side=0.3, gain=0.40, force=0.6, up=-1)

    score.chords(16, told_chords, picked)
    score.pad(16, told_chords, which=(2, 4), gain=0.18)
    score.tune(flute, 16, told, side=0.35, gain=0.36, force=0.6)
    score.tune(lute, 16, "-:4 D5:2 B4:2 | -:4 G4:2 B4:2 | -:4 E5:2 C5:2 | -:4 F#4:2 A4:2 | -:4 B4:2 G4:2 | -:4 G5:2 E5:2 | -:4 D5:2 A4:2 | B4:2 D5:2 G5:4", side=0.0, gain=0.55, force=0.5)
    score.beat(16, 8, "l...b... l..sb.s.", gain=0.35)

    score.chords(24, "C G Am Em C G D D", wide)
    score.pad(24, "C G Am Em C G D D", which=(1, 3), gain=0.20)
    score.tune(lute, 24, "E5:3 D5:1 C5:4 | D5:3 B4:1 G4:4 | C5:3 B4:1 A4:2 E5:2 | B4:8 | E5:3 D5:1 C5:2 E5:2 | D5:4 B4:2 G4:2 | A4:3 B4:1 A4:4 | F#4:4 A4:4", side=0.2, gain=0.9)
    return score.loop(wet=0.28, seconds=2.2)


def battle():
    """The day's theme as battle music."""
    score = Score("battle", bars=40, eighths=8, tempo=120)
    run, march, gallop = "0 1 2 1 3 1 2 1", "0 . 2 3 . 3 2 .", "L.lrL.lb L.lrLrlb"
    told = "E4:1 G4:1 B4:3 A4:1 G4:2 | B4:4 G4:2 A4:2 | C5:3 B4:1 A4:2 G4:2 | F#4:2 A4:2 D5:4 |" \
           "E4:1 G4:1 B4:3 D5:1 B4:2 | D5:3 B4:1 G4:4 | C5:2 B4:2 A4:2 G4:2 | F#4:4 D#4:4"
    cried = "C5:4 E5:4 | B4:6 G4:2 | C5:3 D5:1 E5:4 | D5:6 B4:2 | C5:3 B4:1 A4:4 | G4:3 A4:1 B4:4 | C5:4 A4:4 | B4:8"
    told_chords, cried_chords = "Em Em C D Em G C B", "Am Em C G Am Em Am B"

    score.chords(0, told_chords, run, gain=0.45, force=0.6)
    score.tune(horn, 0, "E3:6 B3:2 | B3:8 | G3:6 E3:2 | F#3:8", side=-0.3, gain=0.4)
    score.chords(8, told_chords, march, gain=0.45, force=0.6)
    score.tune(lute, 8, told, side=0.2, force=0.9)
    score.chords(16, cried_chords, run, gain=0.42, force=0.6)
    score.pad(16, cried_chords, which=(1, 3), gain=0.24, force=0.6)
    score.tune(flute, 16, cried, side=0.3, gain=0.36)
    score.chords(24, told_chords, run, gain=0.45, force=0.6)
    score.tune(lute, 24, told, side=0.2, force=0.9)
    score.tune(horn, 24, "E3:8 | G3:8 | C3:8 | D3:8 | E3:8 | G3:8 | C3:8 | B2:8", side=-0.3, gain=0.35)
    score.chords(32, cried_chords, march, gain=0.45, force=0.6)
    score.pad(32, cried_chords, which=(0, 2), gain=0.24, force=0.6)
    score.tune(flute, 32, cried, side=0.3, gain=0.30, up=-1)
    score.tune(lute, 32, "-:4 A4:2 C5:2 | -:4 G4:2 B4:2 | -:4 G4:2 C5:2 | -:4 D5:2 B4:2 | -:4 E5:2 C5:2 | -:4 B4:2 E5:2 | -:4 E5:2 C5:2 | D#5:2 B4:2 F#4:4", side=0.1, gain=0.7)
    score.beat(0, 40, gallop, gain=0.55)
    return score.loop(wet=0.22, seconds=1.8, dark=3000)


def blood_moon():
    """Like the night's music, but faster."""
    score = Score("blood moon", bars=40, eighths=8, tempo=112)
    run, gallop = "0 1 2 1 3 1 2 1", "L.lrL.lr L.lrLrLb"
    for bar, names in ((0, "Dm Dm Bb A5"), (4, "Dm Dm Bb A5"), (12, "Dm F Gm A"), (28, "Dm Dm Eb A5")):
        score.chords(bar, names, run, gain=0.5, force=0.6)
        score.pad(bar, names, which=(0, 1), gain=0.26, force=0.6)
    for bar, names in ((8, "Gm Dm Eb A5"), (16, "Bb F Gm A Bb F A A"), (24, "Gm Dm Eb A5"), (32, "Dm F Gm A Gm Dm Eb A")):
        score.chords(bar, names, run, gain=0.45, force=0.6)
        score.pad(bar, names, which=(0, 2, 4), gain=0.24, force=0.6)
    score.beat(0, 40, gallop, gain=0.6)
    score.tune(horn, 4, "D3:6 A3:2 | A3:8 | Bb3:4 F3:4 | A3:8", side=-0.3, gain=0.5)
    score.tune(flute, 8, "D5:3 C5:1 Bb4:4 | A4:3 G4:1 F4:4 | G4:3 A4:1 Bb4:4 | A4:8", side=0.3, gain=0.34)
    score.tune(lute, 16, "D5:2 F5:2 D5:2 Bb4:2 | C5:2 A4:2 F4:4 | Bb4:2 D5:2 G4:4 | A4:2 C#5:2 E5:4 | F5:2 D5:2 Bb4:4 | C5:2 F5:2 A4:4 | G4:2 E4:2 C#5:4 | A4:8", side=0.2, gain=0.9, force=0.9)
    score.tune(horn, 28, "D3:6 F3:2 | A3:8 | Bb3:6 G3:2 | A3:8", side=-0.3, gain=0.5)
    score.tune(flute, 32, "A4:3 F4:1 D4:4 | C5:3 A4:1 F4:4 | Bb4:3 A4:1 G4:4 | C#5:4 E5:4 | D5:3 C5:1 Bb4:4 | A4:3 G4:1 F4:4 | G4:3 A4:1 Bb4:4 | A4:8", side=0.3, gain=0.36)
    return score.loop(wet=0.24, seconds=1.8, dark=2800)


def jingle(name, bars, tempo, write, wet=0.25):
    """A short piece that does not repeat. Its last bar is left for the echo."""
    score = Score(name, bars, eighths=8, tempo=tempo)
    write(score)
    return score.loop(wet)


def win():
    def write(score):
        score.tune(lute, 0, "G4:1 C5:1 E5:1 G5:1 E5:2 G5:2 | F#5:1 E5:1 D5:1 F#5:1 A5:4 | G5:8", side=0.15, force=0.9)
        score.tune(flute, 0, "E4:8 | F#4:4 A4:4 | B4:7", side=0.35, gain=0.4)
        score.chords(0, "C D G", "0 2 3 4 . . . .", gain=0.8, force=0.7)
        score.put(bell("G6", 0.7), 2, 0, -0.2, 0.35)
        score.beat(0, 3, "L.l.L.bs L.b.Lbbb L.......", gain=0.5)
    return jingle("win", 4, 132, write)


def loss():
    def write(score):
        score.tune(flute, 0, "A4:3 G4:1 F4:4 | E4:3 D4:1 D4:6", side=0.2, gain=0.42, force=0.5)
        score.pad(0, "Dm Gm", which=(0, 2, 3), gain=0.28)
        score.chords(0, "Dm Gm Dm", "0 . 2 . 3 . . .", gain=0.5)
        score.beat(0, 3, "L....... L....... L.......", gain=0.6)
    return jingle("loss", 4, 92, write, wet=0.35)
