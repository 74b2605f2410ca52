namespace Fenholt.Scenes;

/// <summary>What newcomers are told. Names of keys stand in braces, see <see cref="KeyNames"/>.</summary>
static class LessonsValues
{
    /// <summary>The first night lasts until its enemies are beaten.</summary>
    public static readonly DayTime FirstEveningStands = new(0, 23, 0, 0);

    /// <summary>How far the hero may go from the town hall on his first evening.</summary>
    public const float FirstEveningReach = 110;

    public const float AtSign = 3;

    /// <summary>Counted from 0.</summary>
    public const int DayOfGrenades = 2;

    /// <summary>Where the woodcutter waits on the first day.</summary>
    public const float WoodcutterWaits = 7;

    /// <summary>Pixels between the button that hurries the day on and the arrow that points at it.</summary>
    public const float ArrowBesideButton = 165;

    /// <summary>Left of the button that leads out of a window.</summary>
    public static readonly Vector2 BesideWayOut = new(-130, 0);

    public const string
        Welcome = "Welcome to Fenholt! Night is falling, and the undead will come. We pigs count on you.",
        HowToWalk = "Walk with {walk}. Look around while it is still quiet.",
        FromTheLeft = "They come from the left! Meet them in front of our wall. You strike by yourself.",
        FromTheRight = "Well done! More of them come from the right. {throw} throws a grenade into a crowd.",
        HowToRun = "It is a long way: hold {run} to run. The ring beside you shows your breath.",
        Earned = "The night is won! For coins the village builds and hires, and gems spare it the waiting.",
        Collect = "Collect what is yours, and the night will have taught you something too.",
        FirstTalents = "Choose one of these talents. It stays with you for the ten days of this set.",
        FirstPerks = "Perks cost coins and stay for good. If you cannot pay yet, lock a card and buy it later.",

        Woodcutter = "Good morning! This is one of our woodcutters. Pigs who follow you build, mend and fight for you.",
        Counter = "Up here you see how many pigs live in Fenholt, and how many there is room for. A new one comes every day.",
        HowToCall = "Go to him and call him with {call}. Everybody near you will come along.",
        ToTheWall = "Now take him to our left wall. The undead have left their marks on it.",
        HowToMend = "Send him with {send}: he goes to whatever needs work around you, and comes back when you call.",
        Hurry = "At a sign, {use} buys a building, and your pigs build it. When all is done, this hourglass brings the night.",

        OtherWall = "The right wall has suffered, too. Call a pig with {call}, go there and send him to work with {send}.",

        Growing = "Fenholt is growing! A second wall further out keeps the undead away from our homes.",
        TakeWoodcutter = "Building takes hands. Call this woodcutter with {call} when you pass him.",
        BuildWall = "Here it will stand. {use} at the sign pays for it.",
        HowToBuild = "Now send your pig to the scaffold with {send}. A larger town hall will let you raise every wall higher.",
        Gems = "He is at it. Whoever is in a hurry finishes a building at once with gems.",
        BuildArchery = "A wall needs archers. Have the archery built: its sign stands beside the right tower.",
        WorkInArchery = "The archery is ready. Now somebody has to make bows: send a woodcutter inside.",
        LearnInArchery = "Soon there will be a bow. For a few coins, the next woodcutter whom you send here becomes an archer.",

        ClipOfBuilding = "At a sign, {use} buys a building. Call pigs with {call} and send them with {send}: they do the rest.",
        BeforeCrowds = "I smell them already. Tonight there will be more of them than your club can count.",
        GrenadesForCrowds = "Do not let them crowd together at our walls. That is what grenades are for.",
        ClipOfGrenade = "{throw} throws a grenade in front of you. It hits all who stand close together.",
        ClipOfFarmWorker = "Pitchforks are in the making! With one of them and a few coins, a woodcutter becomes a farm worker here.",
        ClipOfShieldBearer = "Shields are in the making! Shield bearers stand before a wall and take the blows.";
}
