"""Every short sound of the game. A function makes one take; its decorator names the files and sets their loudness."""
import numpy as np

import instruments
from synth import RATE, band, clock, curve, fading, filtered, frames, mixed, noise, sculpted, struck, swell, wander, wave

SOUNDS = {}


def sound(name, takes=1, level=-20, echo=0.0):
    """Level is the peak loudness in decibels, echo the strength of the valley's echo."""
    def register(make):
        SOUNDS[name] = (make, takes, level, echo)
        return make
    return register


# Parts that several sounds share.

def whoosh(rng, seconds, low, high, peak=0.45):
    """A fast movement through the air: noise whose pitch rises and falls."""
    def shape(t, f):
        centre = low + (high - low) * np.exp(-((t / seconds - peak) / 0.22) ** 2)
        return np.exp(-(np.log2(np.maximum(f, 20) / centre) / 0.55) ** 2)
    return sculpted(noise(seconds, rng), shape, 512) * swell(seconds, seconds * peak, seconds * (1 - peak) * 0.9)


def thump(rng, seconds, high, low, ring):
    fall = low + (high - low) * np.exp(-clock(seconds) / 0.025)
    return wave(fall, seconds) * fading(seconds, ring) * np.clip(clock(seconds) / 0.001, 0, 1)


def crumbs(rng, seconds, count, low, high, size=0.012, thin_out=2.0):
    """Falling grains, first many and then few."""
    result = np.zeros(frames(seconds + 0.1))
    for _ in range(count):
        at = frames(seconds * rng.uniform() ** thin_out)
        length = size * rng.uniform(0.5, 2)
        grain = noise(length, rng, low * rng.uniform(0.8, 1.6), high) * fading(length, length)
        result[at:at + len(grain)] += grain * rng.uniform(0.2, 1) * (1 - at / len(result))
    return result


def throat(rng, seconds, pitch, vowels, rough=0.3, breath=0.15, growl=32, unsteady=0.02):
    """A voice: a rough buzz through a throat that changes its shape. Vowels are lists of (frequency, width, strength)."""
    t = clock(seconds)
    melody = pitch * (1 + wander(seconds, rng, 18, unsteady) + wander(seconds, rng, 5, unsteady))
    buzz = wave(melody, seconds, [1 / number ** 0.9 for number in range(1, 36)])
    rattle = 1 - rough * (0.5 + 0.5 * np.sin(2 * np.pi * np.cumsum(growl * (1 + wander(seconds, rng, 12, 0.25))) / RATE))
    air = noise(seconds, rng, 300, 9000)
    source = buzz / np.std(buzz) * rattle + breath * air / np.std(air)

    def shape(t, f):
        place = np.clip(t / seconds, 0, 1) * (len(vowels) - 1)
        gain = 0.02
        for number in range(len(vowels[0])):
            centre, width, strength = (np.interp(place, range(len(vowels)), [vowel[number][part] for vowel in vowels]) for part in range(3))
            gain = gain + strength / np.sqrt(1 + ((f - centre) / (width / 2)) ** 2)
        return gain
    return sculpted(source, shape)


def vowel(first, second, third, bright=0.5):
    return [(first, first * 0.22 + 40, 1.0), (second, second * 0.14 + 40, bright), (third, third * 0.12 + 60, bright * 0.5)]


OO, OH, AH, EH, EE = vowel(320, 800, 2300, 0.25), vowel(480, 900, 2400, 0.4), vowel(750, 1250, 2600), vowel(560, 1800, 2600), vowel(330, 2300, 3100, 0.6)
SNOUT = vowel(420, 1150, 2500, 0.5)

WOOD = ((182, 1.0, 0.16), (411, 0.7, 0.12), (697, 0.5, 0.08), (1180, 0.3, 0.05), (1890, 0.15, 0.03))
STONE = ((640, 0.6, 0.06), (1720, 0.8, 0.05), (2930, 0.6, 0.035), (4350, 0.4, 0.025))
IRON = ((1130, 0.5, 0.5), (2310, 0.7, 0.42), (3680, 0.5, 0.3), (5120, 0.3, 0.2), (7300, 0.15, 0.12))


# Footsteps.

@sound("steps/sand", takes=5, level=-33)
def step_on_sand(rng):
    heel = noise(0.07, rng, 90, 900) * curve(0.07, (0, 0), (0.008, 1), (0.07, 0))
    grit = noise(0.15, rng, 1400, 7000) * curve(0.15, (0, 0), (0.03, 0.6), (0.06, 0.25), (0.09, 0.5), (0.15, 0))
    return mixed((heel, 0, 1.1), (grit, 0.012, 0.5), (crumbs(rng, 0.12, 10, 2500, 9000, 0.004), 0.02, 0.5))


@sound("steps/wood", takes=4, level=-32)
def step_on_wood(rng):
    return mixed((struck(0.25, WOOD, rng, 0.15), 0, 0.7), (thump(rng, 0.2, 140, 85, 0.1), 0, 0.8))


# Fighting.

@sound("combat/swing", takes=4, level=-25)
def sword_swing(rng):
    return whoosh(rng, rng.uniform(0.24, 0.32), 380, rng.uniform(2300, 3200))


@sound("combat/flesh", takes=4, level=-20)
def blow_on_flesh(rng):
    slap = noise(0.09, rng, 250, 2600) * fading(0.09, 0.07)
    wet = throat(rng, 0.12, curve(0.12, (0, 210), (0.12, 90)), [OH, OO], rough=0.7, breath=1.5) * swell(0.12, 0.01, 0.1)
    return mixed((thump(rng, 0.25, 190, 62, 0.17), 0, 1.0), (slap, 0, 0.55), (wet, 0.015, 0.25))


@sound("combat/wood", takes=4, level=-20)
def blow_on_wood(rng):
    return mixed((struck(0.35, WOOD, rng, 0.5), 0), (thump(rng, 0.25, 170, 80, 0.14), 0, 0.8), (crumbs(rng, 0.25, 7, 1200, 6000), 0.03, 0.35))


@sound("combat/stone", takes=4, level=-20)
def blow_on_stone(rng):
    return mixed((struck(0.2, STONE, rng, 0.9), 0, 0.9), (thump(rng, 0.2, 230, 110, 0.1), 0, 0.6), (crumbs(rng, 0.35, 16, 1500, 8000), 0.02, 0.45))


@sound("combat/iron", takes=3, level=-22)
def blow_on_iron(rng):
    return mixed((struck(0.6, IRON, rng, 0.6), 0, 0.7), (thump(rng, 0.15, 300, 140, 0.08), 0, 0.5))


@sound("combat/arrow-shot", takes=3, level=-23)
def arrow_shot(rng):
    string = instruments.lute("E3", 0.18, 0.9, int(rng.integers(3)))[:frames(0.3)]
    creak = noise(0.05, rng, 500, 2500) * fading(0.05, 0.04)
    return mixed((string * fading(0.3, 0.2)[:len(string)], 0, 0.9), (creak, 0, 0.5), (whoosh(rng, 0.22, 900, 4200, 0.2), 0.01, 0.5))


@sound("combat/arrow-hit", takes=3, level=-22)
def arrow_hit(rng):
    shaft = wave(95 * rng.uniform(0.9, 1.1), 0.3, (1, 0.5, 0.3)) * fading(0.3, 0.22) * (0.6 + 0.4 * wave(27, 0.3))
    return mixed((struck(0.2, WOOD, rng, 0.8), 0, 0.9), (shaft, 0.004, 0.35))


@sound("combat/crossbow-shot", takes=3, level=-21)
def crossbow_shot(rng):
    """A short steel bow: the clap of the string and the click of the lock."""
    clap = struck(0.25, WOOD, rng, 0.7)
    lock = struck(0.12, IRON, rng, 0.4)
    return mixed((lock, 0, 0.35), (clap, 0.012, 0.9), (thump(rng, 0.16, 260, 90, 0.09), 0.012, 0.9), (whoosh(rng, 0.2, 1200, 5200, 0.15), 0.02, 0.5))


@sound("combat/shield-breaks", takes=2, level=-17)
def shield_breaks(rng):
    return mixed(
        (struck(0.6, IRON, rng, 0.7), 0, 0.6), (struck(0.4, WOOD, rng, 0.9), 0.01, 1.1), (struck(0.35, WOOD, rng, 0.7), 0.09, 0.6),
        (thump(rng, 0.3, 200, 70, 0.2), 0, 1.1), (crumbs(rng, 0.7, 34, 900, 7000), 0.04, 0.8))


@sound("combat/flame-start", takes=2, level=-20)
def flame_start(rng):
    """A spark, and then the oil ignites."""
    burst = noise(0.7, rng, 90, 3800) * swell(0.7, 0.12, 0.45)
    return mixed((struck(0.1, IRON, rng, 0.3), 0, 0.25), (burst, 0.05, 0.9), (thump(rng, 0.4, 120, 50, 0.25), 0.07, 1.2))


@sound("combat/flame-stop", takes=2, level=-26)
def flame_stop(rng):
    hiss = sculpted(noise(0.6, rng, 300, 9000), lambda t, f: np.exp(-(np.log2(np.maximum(f, 20) / (2600 - 2400 * np.clip(t / 0.6, 0, 1))) / 0.9) ** 2))
    return mixed((hiss * fading(0.6, 0.45), 0, 1.0), (crumbs(rng, 0.4, 9, 1500, 6000), 0.05, 0.3))


@sound("combat/flame-sputters", takes=2, level=-24)
def flame_sputters(rng):
    """The tank is nearly empty: air and a little oil."""
    coughs = [(noise(0.09, rng, 120, 2600) * swell(0.09, 0.02, 0.06), at + rng.uniform(0, 0.03), rng.uniform(0.5, 1)) for at in (0, 0.1, 0.17, 0.3, 0.41)]
    return mixed(*coughs, (noise(0.6, rng, 2000, 8000) * swell(0.6, 0.1, 0.4), 0, 0.12))


@sound("combat/stake", takes=2, level=-18)
def stake(rng):
    """A stake is driven in."""
    return mixed((struck(0.3, WOOD, rng, 0.6), 0, 0.8), (thump(rng, 0.35, 170, 55, 0.22), 0, 1.2), (noise(0.12, rng, 300, 2200) * fading(0.12, 0.09), 0.015, 0.4))


@sound("combat/grenade-throw", takes=2, level=-26)
def grenade_throw(rng):
    return mixed((whoosh(rng, 0.4, 260, 1300), 0), (noise(0.5, rng, 3500, 9000) * swell(0.5, 0.05, 0.4), 0.05, 0.10))


@sound("combat/grenade", takes=2, level=-12, echo=0.35)
def grenade(rng):
    fire = sculpted(noise(1.6, rng, 30, 14000), lambda t, f: 1 / (1 + (f / (180 + 5200 * np.exp(-np.maximum(t, 0) / 0.12))) ** 2))
    blast = fire / np.std(fire) * fading(1.6, 1.1) * np.clip(clock(1.6) / 0.003, 0, 1)
    return mixed((blast, 0, 0.8), (thump(rng, 1.0, 150, 34, 0.75), 0, 2.2), (crumbs(rng, 1.3, 60, 900, 7000, 0.02), 0.12, 0.5))


@sound("combat/spit", takes=2, level=-25)
def spit(rng):
    gargle = throat(rng, 0.28, curve(0.28, (0, 160), (0.28, 260)), [OO, EH], rough=0.9, breath=2.5, growl=45) * swell(0.28, 0.04, 0.1)
    return mixed((gargle, 0, 0.5), (whoosh(rng, 0.2, 700, 3500, 0.2), 0.2, 0.6))


@sound("combat/splash", takes=2, level=-22)
def splash(rng):
    result = mixed((noise(0.3, rng, 300, 4500) * fading(0.3, 0.22), 0), seconds=0.5)
    for _ in range(9):
        start = frames(rng.uniform(0.02, 0.4))
        pitch = rng.uniform(500, 1500)
        drop = wave(curve(0.05, (0, pitch), (0.05, pitch * 1.8)), 0.05) * fading(0.05, 0.05)
        result[start:start + len(drop)] += 0.35 * drop
    return result


# The enemies.

@sound("creatures/zombie-groan", takes=5, level=-23)
def zombie_groan(rng):
    seconds = rng.uniform(1.0, 1.7)
    base = rng.uniform(68, 98)
    pitch = curve(seconds, (0, base), (seconds * 0.35, base * rng.uniform(1.1, 1.35)), (seconds, base * 0.82))
    mouth = [[OO, AH, OH], [OH, EH, OO], [OO, OH, OO]][int(rng.integers(3))]
    return throat(rng, seconds, pitch, mouth, rough=0.65, breath=0.45, growl=24, unsteady=0.05) * swell(seconds, 0.18, 0.45)


@sound("creatures/zombie-attack", takes=3, level=-21)
def zombie_attack(rng):
    pitch = curve(0.5, (0, 95), (0.15, 150), (0.5, 85))
    return throat(rng, 0.5, pitch, [OH, AH, EH], rough=0.8, breath=0.7, growl=36, unsteady=0.06) * swell(0.5, 0.04, 0.25)


@sound("creatures/zombie-death", takes=3, level=-21)
def zombie_death(rng):
    pitch = curve(1.1, (0, 130), (0.12, 165), (1.1, 48))
    voice = throat(rng, 1.1, pitch, [AH, OH, OO], rough=0.8, breath=0.8, growl=22, unsteady=0.07) * swell(1.1, 0.03, 0.7)
    return mixed((voice, 0), (blow_on_flesh(rng), 0.75, 0.5), (crumbs(rng, 0.3, 8, 500, 3500), 0.8, 0.3))


@sound("creatures/juggernaut", takes=2, level=-17, echo=0.2)
def juggernaut(rng):
    pitch = curve(1.4, (0, 52), (0.3, 74), (1.4, 44))
    return throat(rng, 1.4, pitch, [OO, AH, OH], rough=0.8, breath=0.5, growl=17, unsteady=0.05) * swell(1.4, 0.12, 0.6)


@sound("creatures/vampire-hiss", takes=3, level=-24)
def vampire_hiss(rng):
    pitch = curve(0.7, (0, 240), (0.2, 420), (0.7, 260))
    return throat(rng, 0.7, pitch, [EH, EE, EH], rough=0.6, breath=3.5, growl=50, unsteady=0.05) * swell(0.7, 0.05, 0.4)


@sound("creatures/vampire-laugh", level=-20, echo=0.35)
def vampire_laugh(rng):
    laugh, at = [], 0.0
    for number in range(6):
        seconds = 0.2 + 0.02 * number
        pitch = curve(seconds, (0, 190 - 11 * number), (0.05, 205 - 11 * number), (seconds, 140 - 9 * number))
        laugh.append((throat(rng, seconds, pitch, [AH, OH], rough=0.25, breath=0.35) * swell(seconds, 0.015, 0.12), at, 1 - 0.08 * number))
        at += 0.21 + 0.015 * number
    return mixed(*laugh)


@sound("creatures/vampire-death", takes=2, level=-19, echo=0.25)
def vampire_death(rng):
    pitch = curve(1.3, (0, 330), (0.1, 560), (0.7, 430), (1.3, 120))
    voice = throat(rng, 1.3, pitch, [AH, EH, OO], rough=0.6, breath=1.4, growl=44, unsteady=0.05) * swell(1.3, 0.02, 0.8)
    return mixed((voice, 0), (noise(1.2, rng, 900, 6000) * swell(1.2, 0.5, 0.6), 0.2, 0.08))


@sound("creatures/bat", takes=4, level=-28)
def bat(rng):
    chirps = []
    for number in range(int(rng.integers(3, 6))):
        top = rng.uniform(5200, 7600)
        seconds = rng.uniform(0.03, 0.055)
        chirps.append((wave(curve(seconds, (0, top), (seconds, top * 0.55)), seconds, (1, 0.3)) * swell(seconds, 0.004, 0.02), number * 0.075 + rng.uniform(0, 0.02), rng.uniform(0.5, 1)))
    wings = [(noise(0.06, rng, 120, 1100) * swell(0.06, 0.02, 0.04), number * 0.095, 1.3) for number in range(5)]
    return mixed(*chirps, *wings)


@sound("creatures/wing-beat", takes=3, level=-36)
def wing_beat(rng):
    return whoosh(rng, rng.uniform(0.11, 0.15), 180, 900, 0.35)


@sound("creatures/bat-dive", takes=3, level=-24)
def bat_dive(rng):
    top = rng.uniform(3300, 4100)
    cry = wave(curve(0.5, (0, top * 0.8), (0.08, top), (0.5, top * 0.5)), 0.5, (1, 0.4, 0.2)) * swell(0.5, 0.02, 0.35)
    rattle = 0.6 + 0.4 * np.sin(2 * np.pi * 62 * clock(0.5))
    return mixed((cry * rattle, 0, 0.5), (whoosh(rng, 0.6, 500, 2800, 0.6), 0.3, 1.2))


@sound("creatures/bat-death", takes=2, level=-24)
def bat_death(rng):
    cry = wave(curve(0.45, (0, 2600), (0.05, 3900), (0.45, 1100)), 0.45, (1, 0.5, 0.25)) * swell(0.45, 0.01, 0.3)
    rattle = 0.55 + 0.45 * np.sin(2 * np.pi * 48 * clock(0.45))
    return mixed((cry * rattle, 0, 0.5), (blow_on_flesh(rng), 0.42, 0.35))


@sound("creatures/spider", takes=4, level=-26)
def spider(rng):
    """Dry clicks of many joints over a hiss."""
    result, at = np.zeros(frames(0.75)), 0.0
    while at < 0.6:
        click = struck(0.03, ((rng.uniform(1500, 2600), 1, 0.015), (rng.uniform(3200, 5200), 0.7, 0.01)), rng, 0.5)
        start = frames(at)
        result[start:start + len(click)] += click * (0.4 + 0.6 * np.sin(np.pi * at / 0.6))
        at += rng.uniform(0.018, 0.05)
    hiss = noise(0.7, rng, 3800, 9500) * swell(0.7, 0.2, 0.35)
    return mixed((result, 0), (hiss, 0, 0.12))


@sound("creatures/spider-death", takes=2, level=-23)
def spider_death(rng):
    shriek = throat(rng, 0.6, curve(0.6, (0, 900), (0.08, 1500), (0.6, 420)), [EE, EH], rough=0.8, breath=1.2, growl=70, unsteady=0.06) * swell(0.6, 0.02, 0.4)
    return mixed((shriek, 0, 0.6), (spider(rng), 0.1, 0.5), (blow_on_flesh(rng), 0.4, 0.4))


@sound("creatures/mini-spider", takes=4, level=-30)
def mini_spider(rng):
    """Light feet and a thin squeak."""
    feet = crumbs(rng, 0.4, 14, 3500, 9500, 0.006, thin_out=1.0)
    squeak = wave(curve(0.09, (0, rng.uniform(2600, 3400)), (0.09, rng.uniform(3600, 4600))), 0.09, (1, 0.3)) * swell(0.09, 0.01, 0.05)
    return mixed((feet, 0), (squeak, rng.uniform(0.05, 0.25), 0.25))


@sound("creatures/spider-fuse", takes=2, level=-21)
def spider_fuse(rng):
    """Gets louder and throws sparks until the explosion."""
    hiss = noise(1.1, rng, 2400, 9000) * curve(1.1, (0, 0.15), (1.0, 1), (1.1, 0.8))
    whine = wave(curve(1.1, (0, 420), (1.1, 1250)), 1.1, (1, 0.5, 0.3)) * curve(1.1, (0, 0.1), (1.05, 1), (1.1, 0))
    throb = 0.6 + 0.4 * np.sin(2 * np.pi * np.cumsum(curve(1.1, (0, 7), (1.1, 26))) / RATE)
    return mixed((hiss * throb, 0, 0.6), (whine * throb, 0, 0.35), (crumbs(rng, 1.0, 40, 2500, 9000, 0.008, thin_out=0.6), 0, 0.6))


@sound("creatures/spider-mother", takes=2, level=-20, echo=0.15)
def spider_mother(rng):
    pitch = curve(1.2, (0, 150), (0.25, 230), (1.2, 105))
    voice = throat(rng, 1.2, pitch, [OO, EH, OO], rough=0.9, breath=2.2, growl=38, unsteady=0.06) * swell(1.2, 0.1, 0.6)
    return mixed((voice, 0), (spider(rng), 0.15, 0.5))


@sound("creatures/brood", takes=2, level=-20)
def brood(rng):
    """The body tears open, and small spiders run out."""
    tear = crumbs(rng, 0.25, 26, 500, 4000, 0.02, thin_out=0.8)
    return mixed((tear, 0, 0.8), (splash(rng), 0.12, 0.9), (thump(rng, 0.3, 190, 70, 0.12), 0.1, 0.8),
                 *((mini_spider(rng), 0.3 + 0.13 * number, 0.5) for number in range(4)))


# The pigs.

@sound("pigs/grunt", takes=6, level=-25)
def pig_grunt(rng):
    def snort(base, seconds):
        pitch = curve(seconds, (0, base * 1.25), (seconds, base * 0.8))
        return throat(rng, seconds, pitch, [SNOUT, OO], rough=0.85, breath=0.8, growl=rng.uniform(34, 48), unsteady=0.05) * swell(seconds, 0.02, 0.08)
    base = rng.uniform(105, 165)
    first = snort(base, rng.uniform(0.12, 0.2))
    return mixed((first, 0), (snort(base * 0.85, 0.13), len(first) / RATE + 0.03, 0.7)) if rng.uniform() < 0.5 else first


@sound("pigs/squeal", takes=4, level=-23)
def pig_squeal(rng):
    seconds = rng.uniform(0.4, 0.7)
    base = rng.uniform(620, 820)
    pitch = curve(seconds, (0, base), (seconds * 0.25, base * 1.75), (seconds * 0.7, base * 1.5), (seconds, base * 0.8))
    return throat(rng, seconds, pitch, [EH, EE, EH], rough=0.45, breath=0.6, growl=58, unsteady=0.04) * swell(seconds, 0.03, 0.12)


@sound("pigs/hurt", takes=4, level=-23)
def pig_hurt(rng):
    pitch = curve(0.24, (0, 520), (0.05, rng.uniform(780, 980)), (0.24, 430))
    return throat(rng, 0.24, pitch, [AH, EH], rough=0.6, breath=0.5, growl=62, unsteady=0.05) * swell(0.24, 0.012, 0.1)


@sound("pigs/death", takes=3, level=-22)
def pig_death(rng):
    pitch = curve(1.0, (0, 700), (0.1, rng.uniform(1050, 1250)), (0.5, 620), (1.0, 190))
    return throat(rng, 1.0, pitch, [EE, EH, OH], rough=0.5, breath=0.7, growl=48, unsteady=0.05) * swell(1.0, 0.02, 0.55)


def shout(rng, *syllables):
    """Each as (seconds, first pitch, last pitch, vowels, pause after it)."""
    parts, at = [], 0.0
    deep = rng.uniform(0.94, 1.08)
    for seconds, first, last, mouth, pause in syllables:
        pitch = deep * curve(seconds, (0, first * 0.85), (0.05, first), (seconds, last))
        parts.append((throat(rng, seconds, pitch, mouth, rough=0.3, breath=0.25, growl=40, unsteady=0.025) * swell(seconds, 0.025, 0.09), at))
        at += seconds + pause
    return mixed(*parts)


@sound("pigs/call", takes=3, level=-20, echo=0.12)
def come_to_me(rng):
    return shout(rng, (0.26, 250, 235, [OO, OH], 0.02), (0.42, 370, 410, [EH, EE], 0))


@sound("pigs/order", takes=3, level=-20, echo=0.12)
def go_to_work(rng):
    return shout(rng, (0.14, 300, 250, [AH, OH], 0.07), (0.13, 300, 250, [AH, OH], 0.05), (0.3, 340, 220, [AH, OH], 0))


@sound("pigs/cheer", takes=3, level=-22, echo=0.12)
def cheer(rng):
    return shout(rng, (0.5, 300, 430, [OH, AH, EH], 0))


@sound("pigs/talk", takes=8, level=-27)
def talk(rng):
    """One syllable of the pigs' language, for letters that appear one by one."""
    mouths = [OO, OH, AH, EH, EE]
    first, last = (mouths[int(rng.integers(5))] for _ in range(2))
    base = rng.uniform(170, 240)
    return shout(rng, (rng.uniform(0.07, 0.11), base, base * rng.uniform(0.85, 1.15), [first, last], 0))


# Work.

@sound("work/hammer", takes=4, level=-23)
def hammer(rng):
    return mixed((struck(0.3, WOOD, rng, 0.4), 0, 0.8), (struck(0.25, IRON, rng, 0.3), 0, 0.16), (thump(rng, 0.15, 200, 100, 0.08), 0, 0.6))


@sound("work/chop", takes=4, level=-22)
def chop(rng):
    return mixed((struck(0.3, WOOD, rng, 0.9), 0), (crumbs(rng, 0.3, 12, 1500, 7000), 0.01, 0.5), (whoosh(rng, 0.14, 500, 1800), 0, 0.15))


@sound("work/shovel", takes=3, level=-26)
def shovel(rng):
    scrape = noise(0.3, rng, 900, 6000) * curve(0.3, (0, 0), (0.05, 1), (0.2, 0.5), (0.3, 0))
    return mixed((scrape, 0, 0.7), (struck(0.2, IRON, rng, 0.2), 0, 0.06), (crumbs(rng, 0.35, 25, 400, 5000), 0.32, 0.6))


@sound("work/tree-falls", level=-17, echo=0.2)
def tree_falls(rng):
    creak = throat(rng, 1.1, curve(1.1, (0, 60), (0.6, 95), (1.1, 150)), [OH, AH], rough=0.9, breath=0.6, growl=14, unsteady=0.12) * swell(1.1, 0.5, 0.1)
    leaves = noise(1.3, rng, 1200, 8000) * swell(1.3, 0.8, 0.4)
    return mixed((creak, 0, 0.35), (leaves, 0.6, 0.4), (thump(rng, 0.7, 130, 42, 0.5), 1.5, 2.2), (crumbs(rng, 0.7, 40, 700, 6000), 1.5, 0.8))


@sound("work/built", level=-20)
def built(rng):
    return mixed((hammer(rng), 0, 0.8), (hammer(rng), 0.16, 1.0), (instruments.lute("G4", 0.6, 0.8), 0.32, 0.5), (instruments.lute("D5", 0.9, 0.8), 0.44, 0.5))


@sound("work/repaired", level=-22)
def repaired(rng):
    """The last nail, and a hand that pats the wood."""
    return mixed((hammer(rng), 0, 0.7), (thump(rng, 0.2, 170, 95, 0.1), 0.26, 0.9), (instruments.lute("D5", 0.7, 0.7), 0.26, 0.45))


@sound("work/fence-post", takes=3, level=-27)
def fence_post(rng):
    """A post rises from the soil."""
    return mixed((crumbs(rng, 0.4, 30, 300, 3000, 0.02), 0, 0.7), (thump(rng, 0.3, 130, 60, 0.16), 0.12, 1.1), (struck(0.25, WOOD, rng, 0.25), 0.12, 0.6))


@sound("work/gather", takes=3, level=-30)
def gather(rng):
    """Two hands search a heap."""
    return mixed((cloth(rng), 0, 0.4), (crumbs(rng, 0.45, 22, 600, 4200, 0.018, 1.0), 0.05, 0.9), (acorn(rng), rng.uniform(0.22, 0.3), 0.25))


@sound("work/collapse", takes=2, level=-15, echo=0.15)
def collapse(rng):
    parts = [(noise(2.0, rng, 30, 420) * fading(2.0, 1.7) * swell(2.0, 0.08, 0.8), 0, 1.6)]
    for _ in range(26):
        at = 1.5 * rng.uniform() ** 1.5
        parts.append((struck(0.3, WOOD if rng.uniform() < 0.65 else STONE, rng, 0.5), at, rng.uniform(0.15, 0.6) * (1 - at / 2.2)))
    return mixed(*parts, (crumbs(rng, 1.9, 90, 700, 7000), 0.1, 0.5), (thump(rng, 0.8, 110, 38, 0.6), 0.1, 1.6))


@sound("work/door", takes=2, level=-23)
def door(rng):
    creak = throat(rng, 0.5, curve(0.5, (0, 120), (0.3, 210), (0.5, 170)), [EH, AH], rough=0.9, breath=0.3, growl=21, unsteady=0.1) * swell(0.5, 0.12, 0.1)
    return mixed((creak, 0, 0.3), (struck(0.3, WOOD, rng, 0.2), 0.5, 0.8), (thump(rng, 0.3, 120, 65, 0.2), 0.5, 0.9))


@sound("work/chain", takes=2, level=-24)
def chain(rng):
    return mixed(*[(struck(0.2, IRON, rng, 0.3), 0.55 * rng.uniform() ** 1.4, rng.uniform(0.2, 0.8)) for _ in range(13)])


@sound("work/drum", takes=3, level=-18)
def drummer(rng):
    return instruments.drum("low", 0.9, int(rng.integers(3)))


@sound("work/refuel", takes=2, level=-24)
def refuel(rng):
    """Oil runs into the tank and sounds higher the fuller it gets."""
    gulps = [(wave(curve(0.09, (0, 150 + 22 * i), (0.09, 260 + 30 * i)), 0.09) * swell(0.09, 0.02, 0.06), 0.16 * i + rng.uniform(0, 0.03), rng.uniform(0.6, 1)) for i in range(7)]
    return mixed(*gulps, (noise(1.2, rng, 500, 3500) * swell(1.2, 0.2, 0.5), 0, 0.15), (struck(0.15, IRON, rng, 0.2), 1.2, 0.3))


@sound("interface/heartbeat", takes=2, level=-16)
def heartbeat(rng):
    """Two soft thumps."""
    first, second = (thump(rng, 0.3, high, low, 0.09) for high, low in ((95, 48), (80, 42)))
    return mixed((first, 0, 1), (second, 0.2 + rng.uniform(0, 0.01), 0.75))


@sound("work/bell", takes=3, level=-22, echo=0.2)
def monk_bell(rng):
    return instruments.bell(("E5", "G5", "A5")[int(rng.integers(3))], 0.8, int(rng.integers(3)))


@sound("combat/banish", level=-16, echo=0.3)
def banish(rng):
    """The staff hits the ground, and light rises from there."""
    light = sculpted(noise(1.6, rng, 400, 12000), lambda t, f: np.exp(-(np.log2(np.maximum(f, 20) / (700 * 2 ** (2.4 * np.clip(t / 1.2, 0, 1)))) / 0.5) ** 2))
    return mixed((thump(rng, 0.6, 160, 45, 0.4), 0, 1.4), (struck(0.3, WOOD, rng, 0.5), 0, 0.6), (light * swell(1.6, 0.3, 1.1), 0.02, 0.5), (instruments.bell("E6", 0.7, 0), 0.05, 0.35))


@sound("work/cloth", takes=3, level=-29)
def cloth(rng):
    return noise(0.35, rng, 500, 5000) * curve(0.35, (0, 0), (0.06, 1), (0.14, 0.3), (0.2, 0.8), (0.35, 0))


# Items.

@sound("items/coin", takes=4, level=-25)
def coin(rng):
    def ring(size):
        return struck(0.5, ((3150 * size, 1, 0.35), (4720 * size, 0.8, 0.28), (7310 * size, 0.5, 0.18), (9900 * size, 0.2, 0.1)), rng, 0.25)
    return mixed((ring(1), 0, 0.8), (ring(rng.uniform(1.05, 1.2)), rng.uniform(0.05, 0.08), 1))


@sound("items/gem", takes=3, level=-24, echo=0.2)
def gem(rng):
    chord = (("E6", "B6", "E7"), ("G6", "B6", "D7"), ("D6", "G6", "B6"))[int(rng.integers(3))]
    return mixed(*[(instruments.bell(note, 0.8, number), 0.055 * number) for number, note in enumerate(chord)])


@sound("items/acorn", takes=3, level=-25)
def acorn(rng):
    return mixed(*[(struck(0.12, ((980, 1, 0.05), (2150, 0.5, 0.03)), rng, 0.3), at, gain) for at, gain in ((0, 1), (0.07, 0.5), (0.11, 0.25))])


@sound("items/heal", level=-24, echo=0.2)
def heal(rng):
    return mixed(*[(instruments.flute(note, 0.5, 0.4), 0.09 * number, 0.6) for number, note in enumerate(("G4", "B4", "D5"))], (instruments.bell("G6", 0.5), 0.25, 0.4))


@sound("items/equip", takes=2, level=-25)
def equip(rng):
    return mixed((cloth(rng), 0, 0.5), (struck(0.3, IRON, rng, 0.4), 0.1, 0.35), (struck(0.2, WOOD, rng, 0.2), 0.1, 0.4))


# The interface.

@sound("interface/button", level=-25)
def button(rng):
    return mixed((struck(0.12, ((520, 1, 0.06), (1240, 0.5, 0.04), (2300, 0.2, 0.02)), rng, 0.15), 0), (thump(rng, 0.08, 240, 150, 0.05), 0, 0.4))


@sound("interface/hover", takes=3, level=-36)
def hover(rng):
    return struck(0.07, ((880, 1, 0.035), (1900, 0.3, 0.02)), rng, 0.05)


@sound("interface/refused", level=-26)
def refused(rng):
    return mixed((instruments.lute("E3", 0.16, 0.6), 0), (instruments.lute("Eb3", 0.3, 0.6), 0.13), (thump(rng, 0.15, 150, 90, 0.1), 0.13, 0.3))


@sound("interface/bought", takes=3, level=-24)
def bought(rng):
    return mixed((coin(rng), 0, 0.8), (coin(rng), 0.1, 0.6), (instruments.lute("D5", 0.5, 0.7), 0.1, 0.5))


@sound("interface/reel", takes=3, level=-31)
def reel_click(rng):
    return struck(0.06, ((740, 1, 0.03), (1610, 0.6, 0.02)), rng, 0.3)


@sound("interface/card", takes=3, level=-28)
def card(rng):
    return mixed((whoosh(rng, 0.16, 1200, 4500, 0.6), 0, 0.6), (struck(0.05, ((1500, 1, 0.015),), rng, 0.6), 0.13, 0.5))


@sound("interface/note", takes=3, level=-26, echo=0.15)
def note(rng):
    """Two soft notes: there is something to read."""
    first, second = (("G4", "D5"), ("A4", "D5"), ("B4", "E5"))[int(rng.integers(3))]
    return mixed((instruments.lute(first, 0.7, 0.7), 0, 0.7), (instruments.lute(second, 0.8, 0.7), 0.12, 0.7))


@sound("interface/quest", level=-25, echo=0.15)
def quest(rng):
    """A new quest: paper, and three notes that sound like a question."""
    return mixed((paper(rng), 0, 0.35), *[(instruments.flute(note, 0.45, 0.4), 0.1 + 0.13 * number, 0.6) for number, note in enumerate(("D5", "B4", "E5"))])


@sound("interface/quest-done", level=-23, echo=0.2)
def quest_done(rng):
    """The answer to the notes of a new quest."""
    notes = ("D5", "B4", "G4", "D5", "G5")
    return mixed(*[(instruments.lute(note, 0.8, 0.8), 0.09 * number, 0.7) for number, note in enumerate(notes)], (instruments.flute("G5", 0.7, 0.5), 0.36, 0.35))


@sound("items/kindle", takes=2, level=-24)
def kindle(rng):
    """A torch catches fire."""
    flare = whoosh(rng, 0.55, 180, 1500, 0.3)
    return mixed((flare, 0, 1), (noise(0.5, rng, 60, 400) * swell(0.5, 0.12, 0.35), 0.03, 0.5), (crumbs(rng, 0.4, 16, 1200, 6000, 0.006), 0.08, 0.5))


@sound("items/hiss", takes=2, level=-29)
def hiss(rng):
    """A flame goes out."""
    return noise(0.6, rng, 2600, 9500) * curve(0.6, (0, 0), (0.02, 1), (0.12, 0.5), (0.6, 0)) + 0.3 * thump(rng, 0.6, 160, 70, 0.06)


@sound("work/leaves", takes=3, level=-28)
def leaves(rng):
    """The crown of a tree is shaken."""
    return mixed((noise(0.4, rng, 2200, 9000) * curve(0.4, (0, 0), (0.07, 0.8), (0.15, 0.25), (0.23, 0.9), (0.4, 0)), 0, 0.7), (crumbs(rng, 0.4, 60, 1800, 7000, 0.009, 1.0), 0, 0.8))


@sound("work/crack", takes=2, level=-19)
def crack(rng):
    """Beams give way, but the house still stands."""
    snap = struck(0.3, WOOD, rng, 0.9)
    return mixed((snap, 0, 1), (struck(0.25, WOOD, rng, 0.8), 0.09, 0.7), (crumbs(rng, 0.7, 40, 300, 3200, 0.02), 0.05, 0.7), (thump(rng, 0.3, 130, 50, 0.1), 0, 0.6))


@sound("interface/paper", takes=3, level=-29)
def paper(rng):
    """A scroll rolls open: a rustle, and the crackle of stiff paper in it."""
    rustle = noise(0.34, rng, 1800, 8500) * curve(0.34, (0, 0), (0.05, 0.7), (0.12, 0.35), (0.19, 0.9), (0.26, 0.4), (0.34, 0))
    return mixed((rustle, 0, 0.7), (crumbs(rng, 0.3, 46, 2200, 9000, 0.006, 1.0), 0.02, 0.9), (whoosh(rng, 0.3, 700, 2600, 0.5), 0, 0.3))


@sound("interface/letter", takes=6, level=-42)
def letter(rng):
    """A pen on parchment. Fifty per second merge into one scratch."""
    return whoosh(rng, 0.07, 1800, 3600, 0.5)


@sound("interface/page", takes=3, level=-29)
def page(rng):
    return mixed((whoosh(rng, 0.28, 700, 3800, 0.5), 0, 0.7), (whoosh(rng, 0.12, 2500, 5000, 0.6), 0.16, 0.4))


@sound("interface/prize", takes=3, level=-22, echo=0.2)
def prize(rng):
    notes = (("G4", "B4", "D5", "G5"), ("A4", "D5", "F#5", "A5"), ("B4", "D5", "G5", "B5"))[int(rng.integers(3))]
    return mixed(*[(instruments.lute(note, 0.9, 0.8), 0.08 * number, 0.7) for number, note in enumerate(notes)], (instruments.bell("G6", 0.7), 0.32, 0.6))


@sound("interface/level-up", level=-21, echo=0.2)
def level_up(rng):
    notes = ("D4", "G4", "A4", "B4", "D5")
    return mixed(*[(instruments.lute(note, 1.0, 0.9), 0.1 * number, 0.7) for number, note in enumerate(notes)],
                 (instruments.flute("G4", 0.9, 0.6), 0.4, 0.35), (instruments.drum("low", 0.7), 0.4, 0.8), (instruments.bell("D7", 0.6), 0.42, 0.4))


@sound("interface/horn", takes=2, level=-15, echo=0.45)
def wave_alert(rng):
    """The watchman's horn: enemies at the wall."""
    call, answer = rng.uniform(0.45, 0.6), rng.uniform(1.3, 1.6)
    return mixed((instruments.horn("D3", call, 0.9), 0), (instruments.horn("A3", answer, 1.0), call + 0.05), (instruments.horn("A2", answer, 0.7, 1), call + 0.05, 0.5))


# Nature.

@sound("nature/earth-opens", takes=2, level=-20)
def earth_opens(rng):
    """Soil breaks from below and rolls aside."""
    rumble = noise(1.4, rng, 35, 160) * swell(1.4, 0.25, 0.8)
    return mixed((rumble, 0, 0.9), (crumbs(rng, 1.2, 70, 250, 2600, 0.025), 0.1, 0.8), (thump(rng, 0.4, 120, 45, 0.2), 0.12, 0.8))


@sound("nature/red-moon", level=-16, echo=0.5)
def red_moon(rng):
    """A long breath, a dark choir and a distant howl."""
    breath = noise(3.2, rng, 40, 260) * swell(3.2, 1.6, 1.2)
    choir = sum(wave(pitch * (1 + wander(3.6, rng, 4, 0.006)), 3.6, (1, 0.5, 0.3, 0.15)) for pitch in (73.4, 77.8, 110, 155.6)) * swell(3.6, 1.3, 1.6)
    return mixed((breath, 0, 0.5), (filtered(choir, band(60, 1400, 1)), 0.2, 0.16), (thump(rng, 1.4, 90, 34, 1.1), 1.5, 1.4), (howl(rng), 2.1, 0.25))


@sound("nature/owl", takes=3, level=-27, echo=0.5)
def owl(rng):
    def hoot(seconds, pitch):
        tone = wave(pitch * (1 + 0.03 * np.sin(np.pi * clock(seconds) / seconds)), seconds, (1, 0.10, 0.05))
        breath = noise(seconds, rng, pitch * 0.8, pitch * 2)
        return (tone + 0.05 * breath / np.std(breath)) * swell(seconds, 0.05, 0.09)
    pitch = rng.uniform(330, 390)
    return mixed((hoot(0.32, pitch), 0), (hoot(0.14, pitch * 0.97), 0.75, 0.7), (hoot(0.14, pitch * 0.97), 0.97, 0.7), (hoot(0.55, pitch * 0.98), 1.2))


@sound("nature/howl", takes=3, level=-25, echo=0.8)
def howl(rng):
    seconds = rng.uniform(2.2, 3.0)
    base = rng.uniform(290, 350)
    pitch = curve(seconds, (0, base), (0.35, base * 1.75), (seconds * 0.6, base * 1.68), (seconds, base * 1.05))
    voice = throat(rng, seconds, pitch, [OO, OH, OO], rough=0.08, breath=0.10, unsteady=0.012) * swell(seconds, 0.25, 0.9)
    return filtered(voice, band(150, 1500, 1))
