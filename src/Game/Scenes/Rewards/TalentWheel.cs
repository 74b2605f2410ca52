/*
 * Builds a panel with three reels, a paid button and a video button for another spin, and the
 * RouleteManager that drives them. Build makes the slots and buttons first, lays them on the
 * panel, then hands their parts to the manager and ties both buttons to Roll. The manager is
 * returned beside the panel without being attached to it, so the caller must put it on an object,
 * as TalentStep does.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Three reels with talents, and buttons to spin them again.</summary>
static class TalentWheel
{
    /// <summary>
    /// Seconds until the first reel lands, and the delay of each next one: the three reels stop
    /// after 1.2, 1.5 and 1.8 seconds.
    /// </summary>
    const float FirstLanding = 1.2f, NextLanding = 0.3f, SlotDistance = 376;

    /// <summary>With this speed, the last click sounds when the reel stops.</summary>
    const float IconsASecond = 20;

    /// <param name="again">Id of the price for another spin.</param>
    /// <param name="room">Further content below the reels.</param>
    public static (RouleteManager Wheel, SceneObject Window) Build(Phrase title, Phrase text, string again, params SceneObject[] room)
    {
        var source = new AudioSource { Everywhere = true, Group = SoundGroups.Sounds };
        var slots = Enumerable.Range(0, 3).Select(Slot).ToArray();
        var (roll, price) = PricedButton(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(190, 62), Size = new(340, 92) },
            Phrase.Of("talents.spin-again"),
            again,
            source);
        var (advert, watch) = VideoButton(
            new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-190, 62), Size = new(340, 92) },
            Phrase.Of("talents.free-spin"));
        var place = new UIRect { AnchoredPosition = new(0, -46), Size = new(1240, 850) };
        var window = Panel(place, title, [
            Text(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -Look.TitleRoom - 6), Size = new(1040, 50) }, text, Look.Body, TextAlign.Center),
            .. slots.Select(static slot => slot.SlotButton.Object), advert, roll, .. room,
        ]);
        // The source had to exist before the window, because the price button takes a reference to
        // it. Here it gets its object.
        window.Add(source);
        window.Add(new WindowEntrance { first = roll.Require<Button>(), springs = false });
        // MainObject is the same UIRect that places the panel, so what the manager does to it
        // moves or scales the visible window.
        var wheel = new RouleteManager
        {
            MainObject = place, slots = [.. slots],
            anim = new() { skillSelectClip = Sounds.Bought },
            audioSource = source, rollClip = Sounds.Reel, prizeClip = Sounds.Prize,
            rollAd = advert.Require<Button>(), rollCoin = roll.Require<Button>(), buyRoll = price,
        };
        roll.Require<Button>().onClick.Add(() =>
        {
            // The spin depends on the payment: if DecreaseResources returns false, the reels stay
            // as they are.
            if (price.DecreaseResources()) wheel.Roll();
        });
        // The free spin starts from the completed reward, not from the click. The advert status is
        // set before Roll, so the roll already runs with it.
        watch.OnRewardComplete.Add(() =>
        {
            wheel.ChangeAdStatus(true);
            wheel.Roll();
        });
        // Index 1 is the middle slot, at x = 0. The selection waits for the event, when the
        // talents are there.
        wheel.OnTalentsSpawned += slots[1].SlotButton.Select;
        return (wheel, window);
    }

    /// <summary>A button that pays for another spin. It shows the price after the text.</summary>
    public static (SceneObject Button, BuyRoll Price) PricedButton(
        UIRect place, Phrase text, string roulette, AudioSource? source, RollType type = RollType.ReRoll)
    {
        var price = Caption(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-30, 4), Size = new(110, 60) }, "");
        var button = Quiet(ButtonWith(price, place, text, 110));
        var roll = new BuyRoll
        {
            rouleteId = roulette, rollType = type, priceText = price.Require<Label>(), buyButton = button.Require<Button>(), resetAfterDisable = true,
            audioSource = source, buyClip = Sounds.Bought,
        };
        button.Add(roll);
        return (button, roll);
    }

    /// <summary>A button for a free spin after a video.</summary>
    public static (SceneObject Button, OnClickShowAd Video) VideoButton(UIRect place, Phrase text)
    {
        const float room = 80;
        var (video, sign) = (new OnClickShowAd(), Icon(new UIRect { Anchor = Anchors.Right, AnchoredPosition = new(-44, 4), Size = new(52, 52) }, "play"));
        var button = ButtonWith(sign, place, text, room);
        // Children[0] is still the caption here, because ButtonWith appends the sign after it.
        // VideoSign gets the same room by which the caption was narrowed, so the two values must
        // stay equal.
        sign.Add(new VideoSign { caption = button.Children[0].Require<UIRect>(), room = room });
        button.Add(video);
        return (button, video);
    }

    /// <summary>
    /// Makes room at the right edge for a further element. The caption loses the full room in width
    /// and moves left by half of it, so its left edge stays: with room 80 it is 80 narrower and its
    /// centre moves by 40. This relies on Button putting its caption first among the children.
    /// </summary>
    static SceneObject ButtonWith(SceneObject more, UIRect place, Phrase text, float room)
    {
        var button = Button(place, text);
        var caption = button.Children[0].Require<UIRect>();
        (caption.AnchoredPosition, caption.Size) = (caption.AnchoredPosition - new Vector2(room / 2, 0), caption.Size - new Vector2(room, 0));
        button.Children.Add(more);
        return button;
    }

    public static RouleteSlot Slot(int number)
    {
        // Slot 0 lands after 1.2 seconds, slot 2 after 1.2 + 2 * 0.3 = 1.8.
        var duration = FirstLanding + number * NextLanding;
        var name = Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -20), Size = new(280, 56) }, "", Look.Body);
        var bonus = Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 100), Size = new(280, 52) }, "", Look.Title, TextAlign.Center);
        var change = Text(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 35), Size = new(290, 68) }, "", Look.Small, TextAlign.Center);
        var reel = new UIRect { Size = new(190, 190) };
        var face = Card(new UIRect { Fills = true }, name,
            Area(new UIRect { AnchoredPosition = new(0, 36), Size = new(220, 262) },
                Picture(new UIRect { Fills = true }, "interface/reel/window"),
                new SceneObject("Drum")
                {
                    Components = { new UIRect { Fills = true, Size = new(-16, -14) }, new ClipArea { Picture = "interface/reel/mask" } },
                    Children = { new SceneObject("Reel") { Components = { reel, new VerticalStack { FitsHeight = false } } } },
                },
                Picture(new UIRect { Fills = true }, "interface/reel/shade"), Picture(new UIRect { Fills = true, Size = new(40, 0) }, "interface/reel/arrows")),
            bonus, change);
        // The HitArea of the outer object takes the pointer, while the face inside it is what
        // Liveliness enlarges. The area for clicks thus keeps its size.
        face.Require<Image>().TakesPointer = false;
        var button = new SceneObject($"Slot {number + 1}")
        {
            Components =
            {
                new UIRect { AnchoredPosition = new((number - 1) * SlotDistance, 6), Size = new(330, 510) },
                new HitArea(),
                new Button(),
                new Liveliness { subject = face, growth = 1.04f, rim = 22 },
            },
            Children = { face },
        }.Require<Button>();
        // Count follows from the duration: 1.2, 1.5 and 1.8 seconds at 20 icons a second give 24,
        // 30 and 36. Rounding comes before the cast, because a product just under a whole number
        // would otherwise lose an icon.
        return new RouleteSlot
        {
            SlotID = number, SlotButton = button, Layout = reel, Duration = duration, Count = (int)MathF.Round(duration * IconsASecond),
            type = name.Require<Label>(), additiveStat = bonus.Require<Label>(), changes = change.Require<Label>(),
        };
    }
}
