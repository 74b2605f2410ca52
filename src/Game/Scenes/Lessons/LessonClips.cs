/*
 * Builds looping scenes in which jointed figures act out one piece of the game each. A template
 * creates its own actors and pictures and hands them to Scene, together with a local Play
 * iterator. Scene puts them under a scaled World object whose Script starts that iterator once,
 * and the iterator then repeats its round forever. Positions are in world units, with x growing to
 * the right and the ground at y = 0. Waits, tweens and animators run on real time, so the scenes
 * move while game time stands still. Each round must reset what the last one left behind.
 */
using static Fenholt.Scenes.ClipWindow;

namespace Fenholt.Scenes;

/// <summary>Short scenes that explain the game. They play in a window while the game is paused.</summary>
static class LessonClips
{
    /// <summary>Pixels of the interface for each unit of the world.</summary>
    const float Size = 62;
    /// <summary>
    /// World units per second for an ordinary walk: from -7 to -0.2 is 6.8 units and takes 2
    /// seconds. The fixed waits in the scenes are tuned to this, so check them after changing it.
    /// </summary>
    const float Pace = 3.4f;

    /// <summary>
    /// Scene multiplies the haze by the light of the clip. White leaves the haze as it is, and the
    /// night colour darkens it along with the backdrops.
    /// </summary>
    static readonly Color s_night = Color.Hex("#6478b8"), s_haze = Color.Hex("#a8dcd0");

    /// <summary>
    /// Shared by all actors. Actor.Play passes only the name of a clip to the animator, so a clip
    /// that an actor is to play needs a state in this list.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        States =
        {
            Plays(PigClips.Idle), Plays(PigClips.Walk), Plays(PigClips.Run), Plays(PigClips.Call), Plays(PigClips.Order),
            Plays(PigClips.Throw), Plays(PigClips.Hammer), Plays(MonkClips.Pray), Plays(ZombieClips.Shamble), Plays(ZombieClips.DieThrown),
        },
    };

    /// <summary>
    /// The hero pays at a sign and steps aside, then a pig hammers at the scaffold until the house
    /// stands. The sign, the scaffold and the house share x = 0, and Show switches between them.
    /// </summary>
    public static Template Building { get; } = new("Clip_Building", () =>
    {
        var (hero, pig) = (new Actor(HeroFigure.Newcomer()), new Actor("figures/pig+figures/woodcutter"));
        var (sign, site, house) = (Thing("buildings/archery-1/plot", 0), Scaffold(), House("buildings/archery-1"));
        var coin = Thing("icons/coin", 0, 3);
        return Scene(Color.White, Play, sign, site, house, hero.Object, pig.Object, coin);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                // Without arguments this brings back the sign and hides the house that the
                // previous round ended with.
                Show();
                pig.Stand(-9);
                yield return hero.Walk(-9, -2.4f);
                Show(isPaid: true);
                yield return Wait.RealSeconds(0.9f);
                // The coin goes as well, since isPaid falls back to false.
                Show(isBegun: true);
                yield return hero.Walk(-2.4f, -5.4f);
                // He walked to the left and still faces that way. Standing on the same spot turns
                // him back towards the scaffold.
                hero.Stand(-5.4f);
                yield return pig.Walk(-9, -1.6f);
                // Comes after the awaited walk, because Walk switches the pig to idle when it
                // arrives.
                pig.Play(PigClips.Hammer);
                yield return Wait.RealSeconds(2.2f);
                Show(isBuilt: true);
                pig.Play(PigClips.Idle);
                yield return Wait.RealSeconds(2.2f);
            }
        }

        // Sets all four objects on each call, so a stage names only what it shows and a flag left
        // out hides its object. The sign has no flag: it stays until building has begun, also
        // while the coin is visible.
        void Show(bool isPaid = false, bool isBegun = false, bool isBuilt = false)
        {
            sign.SetActive(!isBegun && !isBuilt);
            coin.SetActive(isPaid);
            site.SetActive(isBegun);
            house.SetActive(isBuilt);
        }
    });

    /// <summary>
    /// The hero throws a grenade at three zombies that have walked up to him.
    /// </summary>
    public static Template Grenade { get; } = new("Clip_Grenade", () =>
    {
        var hero = new Actor(HeroFigure.Newcomer());
        Actor[] crowd = [new("figures/zombie"), new("figures/zombie"), new("figures/zombie")];
        var (grenade, blast) = (Thing("effects/grenade/grenade", 0), Thing("effects/particles/star", 3, 1.4f));
        return Scene(s_night, Play, [hero.Object, .. crowd.Select(static zombie => zombie.Object), grenade, blast]);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                grenade.SetActive(false);
                blast.SetActive(false);
                hero.Stand(-4.6f);
                // They start at 8, 9.8 and 11.6 and stop at 1.2, 3 and 4.8. Each goes 6.8 units at
                // speed 3, about 2.27 seconds, so they have arrived when the grenade appears after
                // 1.9 + 0.45 seconds.
                for (var i = 0; i < crowd.Length; i++) crowd[i].Go(8 + i * 1.8f, 1.2f + i * 1.8f, ZombieClips.Shamble, speed: 3);
                yield return Wait.RealSeconds(1.9f);
                hero.Play(PigClips.Throw);
                // Lets the arm swing before the grenade leaves the hand.
                yield return Wait.RealSeconds(0.45f);
                grenade.SetActive(true);
                grenade.Transform.LocalPosition = new(-4, 2.2f, 0);
                // The jump takes a target in world space, so the stage, which carries the scale,
                // converts the point. The height is not converted and needs the factor Size: 2
                // units are 124 pixels. The target x = 3 is where the middle zombie stands.
                yield return Wait.For(grenade.Transform.JumpTo(stage.Transform.PointToWorld(new(3, 0.3f, 0)), height: 2 * Size, 0.7f).Unscaled());
                grenade.SetActive(false);
                blast.SetActive(true);
                // Starts from 1 explicitly, because the star still has scale 7 from the round
                // before. The tween is not awaited; the pause of 0.25 seconds below is just as
                // long.
                blast.Transform.ScaleTo(7, 0.25f).From(new Vector3(1)).Unscaled();
                foreach (var zombie in crowd) zombie.Play(ZombieClips.DieThrown);
                yield return Wait.RealSeconds(0.25f);
                blast.SetActive(false);
                hero.Play(PigClips.Idle);
                yield return Wait.RealSeconds(1.8f);
            }
        }
    });

    /// <summary>
    /// The hero pays a merchant for a prisoner, who then walks away free. Two actors play this one
    /// pig, and Show swaps them on the same spot, x = 1.6.
    /// </summary>
    public static Template Caravan { get; } = new("Clip_Caravan", () =>
    {
        var (hero, merchant, slave, pig) = (
            new Actor(HeroFigure.Newcomer()), new Actor("figures/pig+figures/merchant"), new Actor("figures/pig+figures/prisoner"),
            new Actor("figures/pig+figures/woodcutter"));
        var coin = Thing("icons/coin", 1.6f, 4);
        return Scene(Color.White, Play, merchant.Object, slave.Object, pig.Object, hero.Object, coin);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                Show(isFree: false);
                merchant.Stand(5);
                slave.Stand(1.6f);
                yield return hero.Walk(-8, -1.4f);
                // Has to follow Show, which hides the coin whichever way it is called.
                coin.SetActive(true);
                yield return Wait.RealSeconds(1);
                Show(isFree: true);
                // Sets the freed pig on the prisoner's spot, since it ended the previous round at
                // 8.
                pig.Stand(1.6f);
                yield return Wait.RealSeconds(0.8f);
                yield return pig.Walk(1.6f, 8);
                yield return Wait.RealSeconds(1);
            }
        }

        void Show(bool isFree)
        {
            coin.SetActive(false);
            slave.Object.SetActive(!isFree);
            pig.Object.SetActive(isFree);
        }
    });

    /// <summary>The hero runs away from a group of zombies.</summary>
    public static Template Running { get; } = new("Clip_Running", () =>
    {
        var hero = new Actor(HeroFigure.Newcomer());
        Actor[] crowd = [new("figures/zombie"), new("figures/zombie")];
        return Scene(s_night, Play, [hero.Object, .. crowd.Select(static zombie => zombie.Object)]);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                // Both zombies go 9 units at speed 2, which takes 4.5 seconds. The round lasts
                // about 4.8, so they finish before they are sent back to the start.
                for (var i = 0; i < crowd.Length; i++) crowd[i].Go(-10 - i * 1.8f, -1 - i * 1.8f, ZombieClips.Shamble, speed: 2);
                hero.Go(-6.4f, -2, PigClips.Walk, speed: 2.4f);
                // The hero's walk of 4.4 units at speed 2.4 takes about 1.83 seconds. The wait is
                // slightly longer, so two tweens do not move him at the same time.
                yield return Wait.RealSeconds(1.9f);
                yield return Wait.For(hero.Go(-2, 9, PigClips.Run, speed: 6.5f));
                yield return Wait.RealSeconds(1.2f);
            }
        }
    });

    public static Template Calling { get; } = new("Clip_Calling", () =>
    {
        var hero = new Actor(HeroFigure.Newcomer());
        Actor[] pigs = [new("figures/pig+figures/woodcutter"), new("figures/pig+figures/farm-worker")];
        return Scene(Color.White, Play, [.. pigs.Select(static pig => pig.Object), hero.Object]);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                // The pigs wait at 2 and 4.4 and look left, towards the hero who comes from there.
                for (var i = 0; i < pigs.Length; i++) pigs[i].Stand(2 + i * 2.4f, looksLeft: true);
                yield return hero.Walk(-8, -1.2f);
                hero.Play(PigClips.Call);
                yield return Wait.RealSeconds(0.9f);
                hero.Go(-1.2f, -8, PigClips.Walk, Pace);
                // Each pig goes 11 units at the same pace, from 2 to -9 and from 4.4 to -6.6, so
                // the gap of 2.4 between them stays.
                for (var i = 0; i < pigs.Length; i++) pigs[i].Go(2 + i * 2.4f, -9 + i * 2.4f, PigClips.Walk, Pace);
                yield return Wait.RealSeconds(3.2f);
            }
        }
    });

    public static Template ToTheWall { get; } = new("Clip_ToTheWall", () =>
    {
        var (hero, guard) = (new Actor(HeroFigure.Newcomer()), new Actor("figures/pig+figures/shield-carrier"));
        return Scene(Color.White, Play, Stage.Thing("buildings/barricade-1", 4.6f, y: 0), guard.Object, hero.Object);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                // Not awaited, so the guard walks along with the hero. Both ways are 6.8 units
                // long and end together after 2 seconds.
                guard.Go(-9.4f, -2.6f, PigClips.Walk, Pace);
                yield return hero.Walk(-7, -0.2f);
                // Go leaves the walking clip running at the end of the way, so the guard has to be
                // stopped here.
                guard.Stand(-2.6f);
                hero.Play(PigClips.Order);
                yield return Wait.RealSeconds(0.9f);
                yield return guard.Walk(-2.6f, 3);
                hero.Go(-0.2f, -8, PigClips.Walk, Pace);
                yield return Wait.RealSeconds(3);
            }
        }
    });

    public static Template UpTheTower { get; } = new("Clip_UpTheTower", () =>
    {
        // Scaled down to fit into the window.
        const float Tower = 4.4f, Height = 0.6f, Platform = 4 * Height;
        var (hero, archer) = (new Actor(HeroFigure.Newcomer()), new Actor("figures/pig+figures/archer"));
        var tower = Stage.Thing("buildings/tower-1", Tower, y: 0, order: -1);
        // Squeezes the picture to 0.6 of its height. Platform uses the same factor: a platform 4
        // units up in the full picture lies at 2.4 here.
        tower.Transform.LocalScale = new(0.8f, Height, 1);
        return Scene(Color.White, Play, tower, archer.Object, hero.Object);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                archer.Go(-9.4f, -2.6f, PigClips.Walk, Pace);
                yield return hero.Walk(-7, -0.2f);
                archer.Stand(-2.6f);
                hero.Play(PigClips.Order);
                yield return Wait.RealSeconds(0.9f);
                yield return archer.Walk(-2.6f, Tower);
                // Lifts the archer from the foot of the tower to the platform in one step. The
                // next round needs no reset, because Go puts him back on the ground.
                archer.Object.Transform.LocalPosition = new(Tower, Platform, 0);
                hero.Play(PigClips.Idle);
                yield return Wait.RealSeconds(3);
            }
        }
    });

    /// <summary>Pigs kneel in front of the fire, until a monk appears.</summary>
    public static Template Temple { get; } = new("Clip_Temple", () =>
    {
        var (pig, monk) = (new Actor("figures/pig+figures/woodcutter"), new Actor("figures/pig+figures/monk"));
        var (fire, light) = (Thing("effects/flame/glow-flame-1", 0, 0.9f), Thing("effects/rays", 0, 2));
        return Scene(s_night, Play, House("buildings/temple"), light, pig.Object, monk.Object, fire);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                Show(isPig: true);
                yield return pig.Walk(-8, 0);
                pig.Play(MonkClips.Pray);
                yield return Wait.RealSeconds(1);
                // Only after Show, which puts the fire out on each call.
                fire.SetActive(true);
                // The fire grows from 1 to 4 in 1.1 seconds, and the wait of 1.3 lets it finish
                // before the monk takes the pig's place.
                fire.Transform.ScaleTo(4, 1.1f).From(new Vector3(1)).Unscaled();
                yield return Wait.RealSeconds(1.3f);
                Show(isPig: false);
                light.Transform.ScaleTo(2, 0.5f).From(new Vector3(0.2f)).Unscaled();
                monk.Stand(0);
                yield return Wait.RealSeconds(0.7f);
                light.SetActive(false);
                yield return monk.Walk(0, 4.6f);
                yield return Wait.RealSeconds(1.4f);
            }
        }

        // Either the pig or the monk is visible, never both, and the rays come with the monk.
        void Show(bool isPig)
        {
            pig.Object.SetActive(isPig);
            monk.Object.SetActive(!isPig);
            light.SetActive(!isPig);
            fire.SetActive(false);
        }
    });

    /// <summary>A pig enters a building and comes out with a trade.</summary>
    public static Template Trade(string building, string trade) => new($"Clip_{trade}", () =>
    {
        // The trade is the path of a figure that is laid over the pig: "figures/archer" gives
        // "figures/pig+figures/archer".
        var (pupil, master) = (new Actor("figures/pig+figures/woodcutter"), new Actor($"figures/pig+{trade}"));
        return Scene(Color.White, Play, House(building), pupil.Object, master.Object);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                master.Object.SetActive(false);
                pupil.Object.SetActive(true);
                yield return pupil.Walk(-8, 0);
                // The house stands at x = 0, so a pig that vanishes there seems to have gone
                // inside. The master appears at the same point a second later.
                pupil.Object.SetActive(false);
                yield return Wait.RealSeconds(1);
                master.Object.SetActive(true);
                yield return master.Walk(0, 4.6f);
                yield return Wait.RealSeconds(1.6f);
            }
        }
    });

    /// <summary>A pig works in a building, and the hero gets the product.</summary>
    public static Template Goods(string building, string goods) => new($"Clip_{goods}", () =>
    {
        var (hero, pig, gift) = (new Actor(HeroFigure.Newcomer()), new Actor("figures/pig+figures/woodcutter"), Thing(goods, 0, 0));
        // Gives each product the same size, whatever the size of its picture.
        gift.Require<SpriteRenderer>().Size = new(1.3f, 1.3f);
        return Scene(Color.White, Play, House(building), pig.Object, hero.Object, gift);

        IEnumerator<Wait> Play(Component stage)
        {
            while (true)
            {
                gift.SetActive(false);
                pig.Object.SetActive(true);
                hero.Stand(-6.4f);
                yield return pig.Walk(-8, 0);
                pig.Object.SetActive(false);
                yield return Wait.RealSeconds(1);
                yield return hero.Walk(-6.4f, -1);
                gift.SetActive(true);
                // Back to the middle of the house, because the last round left the gift above the
                // hero. From here it rises to x = -1, where he has stopped.
                gift.Transform.LocalPosition = new(0, 2.2f, 0);
                yield return Wait.For(gift.Transform.MoveLocallyTo(new(-1, 4.6f, 0), 0.7f).Unscaled());
                yield return Wait.RealSeconds(1.6f);
            }
        }
    });

    /// <summary>
    /// The things become children of World, so their local positions count in world units. The
    /// outer object keeps the size of the window in pixels.
    /// </summary>
    static SceneObject Scene(Color light, Func<Component, IEnumerator<Wait>> play, params SceneObject[] things) => new("Clip")
    {
        Components = { new UIRect { Size = ClipSize }, new Image { Color = s_haze * light, TakesPointer = false } },
        Children =
        {
            new SceneObject("World")
            {
                // Measured from the middle of the window, this puts the ground 58 pixels above the
                // lower edge. A window 400 high would give -142.
                Position = new(0, -ClipSize.Y / 2 + 58, 0),
                Scale = new(Size, Size, 1),
                Components = { new UIRect { Size = Vector2.Zero }, new Script { play = play } },
                Children = { Backdrop("backdrop/hills-1", -16, light), Backdrop("backdrop/ground-1", -10, light), things },
            },
        },
    };

    static SceneObject Thing(string picture, float x, float y = 0) => new(picture)
    {
        Position = new(x, y, 0),
        Components = { new SpriteRenderer { Picture = picture } },
    };

    static SceneObject Backdrop(string picture, float x, Color light) =>
        new(picture) { Position = new(x, 0, 0), Components = { new SpriteRenderer { Picture = picture, Color = light } } };

    static SceneObject House(string figure) => Stage.Thing(figure, 0, y: 0);

    /// <summary>
    /// Builds the scaffold from the places that the game's low scaffold lists. The pictures are
    /// numbered from 1, so the place with index 0 gets "scaffold-1".
    /// </summary>
    static SceneObject Scaffold()
    {
        var scaffold = ScaffoldTemplate.Low;
        return new("Scaffold") { Children = { scaffold.Places.Select((place, i) => Thing($"{scaffold.Figure}/scaffold-{i + 1}", place.X, place.Y)) } };
    }

    /// <summary>
    /// The state carries the name of its clip, which is the name Actor.Play asks for.
    /// </summary>
    static AnimatorState Plays(Clip clip) => new(clip.Name, clip);

    /// <summary>
    /// A figure with its own animator. A scene moves it through Stand, Walk and Go, and each of
    /// these sets the position, the direction and the clip anew, so nothing from an earlier round
    /// remains.
    /// </summary>
    sealed class Actor
    {
        /// <summary>
        /// Unscaled, like the tweens, or the figures would glide without moving their limbs during
        /// the pause.
        /// </summary>
        readonly Animator _animator = new() { Controller = s_moves, TimeBase = TimeBase.Unscaled };

        public Actor(Rig figure) => Object = new(figure.Figure) { Components = { figure, _animator } };
        public Actor(string figure) : this(new Rig { Figure = figure }) { }

        public SceneObject Object { get; }

        public void Play(Clip clip) => _animator.Play(clip.Name);

        /// <summary>
        /// A scale of -1 in x mirrors the figure, which looks right by default.
        /// </summary>
        public void Stand(float x, bool looksLeft = false)
        {
            (Object.Transform.LocalPosition, Object.Transform.LocalScale) = (new(x, 0, 0), new(looksLeft ? -1 : 1, 1, 1));
            Play(PigClips.Idle);
        }

        /// <summary>
        /// Starts the walk at once, even if the caller does not yield the result. The figure turns
        /// idle on arrival, so start any other clip after the wait.
        /// </summary>
        public Wait Walk(float from, float to)
        {
            var way = Go(from, to, PigClips.Walk, Pace);
            way.OnComplete(() => Play(PigClips.Idle));
            return Wait.For(way);
        }

        /// <summary>
        /// Moves evenly along the ground for distance / speed seconds: from -2 to 9 at 6.5 takes
        /// about 1.7. The speed must be above 0. The figure looks left only if the target lies to
        /// the left. The gait goes on after arrival until another clip is played.
        /// </summary>
        public Tween Go(float from, float to, Clip gait, float speed)
        {
            Object.Transform.LocalPosition = new(from, 0, 0);
            Object.Transform.LocalScale = new(to < from ? -1 : 1, 1, 1);
            Play(gait);
            return Object.Transform.MoveLocalXTo(to, MathF.Abs(to - from) / speed).Eased(Ease.Linear).Unscaled();
        }
    }

    sealed class Script : Component
    {
        public required Func<Component, IEnumerator<Wait>> play;

        /// <summary>
        /// Passes itself as the stage. It sits on World, so the scene can convert its units to
        /// world space.
        /// </summary>
        protected override void OnFirstRun() => StartRoutine(play(this));
    }
}
