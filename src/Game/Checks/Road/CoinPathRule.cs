/*
 * Reports blocks with too many coins and groups of coins that lead into a wall or a hole. Check
 * builds the roads of a block once, one for each draw of its random lanes, and sends each coin
 * group down them at the speed of each of the block's steps. Follow acts out a curved group with a
 * TrialRunner, while a straight row goes to FollowRow, which samples the road itself. Both hand
 * back the box that stops the runner, or null when the way is free.
 */
namespace Game;

/// <summary>Coins show the way: whoever follows them as they are drawn runs into nothing.</summary>
public sealed class CoinPathRule : IContentCheck
{
    private const float MostIn100Units = 60;
    /// <summary>Seconds by which a player may be off.</summary>
    private const float Slack = 0.05f;

    public string Code => "C061";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All)
        {
            BlockInfo.LaneObject[] objects = block.Template.LaneObjects;
            // A coin without children counts as one, a group as many times as it has children.
            int coins = objects.Sum(static one => !IsCoin(one) ? 0 : Math.Max(1, one.ChildObjectCount));
            // For a block 90 units long 54 coins still pass, as 5400 is not more than 60 * 90; 55
            // are reported.
            if (coins * 100 > MostIn100Units * block.Length)
                check.Error(this, block.Set, block.Place + ".LaneObjects", coins + " coins are too many for " + block.Length + " units");
            Road[] roads = [.. blocks.Roads(block.Template)];
            foreach ((int i, BlockInfo.LaneObject placed) in objects.Index())
            {
                if (!IsCoin(placed) || placed.ChildObjectCount == 0 || placed.CustomPosition) continue;
                foreach (int step in block.Steps)
                {
                    // Nothing runs yet: the search below asks road by road and stops at the first
                    // hit.
                    IEnumerable<RoadBox?> hits = roads.Select(road => Follow(road, placed, CheckedBlock.Speed(step)));
                    if (hits.FirstOrDefault(static hit => hit is not null) is not { } wall) continue;
                    check.Error(this, block.Set, block.Object(i), string.Create(CultureInfo.InvariantCulture,
                        $"who follows these coins at step {step} runs into {(wall.IsHole ? "a hole" : objects[wall.Object].ObjectType)}"));
                    // The first step that fails ends the search, so a group is reported once at
                    // most.
                    break;
                }
            }
        }
    }

    private static bool IsCoin(in BlockInfo.LaneObject placed) =>
        placed.ObjectType is LaneObjectType.Collectable_Coin or LaneObjectType.Collectable_Coin10x;

    /// <summary>What stops somebody who does what the coins draw, in time, a little early and a little late.</summary>
    private static RoadBox? Follow(Road road, in BlockInfo.LaneObject coins, float speed)
    {
        if (coins.GroupCurve == GroupCurveType.None) return FollowRow(road, coins);
        // Starts early, on time and late: at speed 20 the start moves by 0.05 * 20 = 1 unit to
        // either side.
        for (int off = -1; off <= 1; off++)
        {
            TrialRunner runner = new(road, speed, LevelController.LaneWidth)
            {
                X = LevelController.GetLaneXPos(coins.Lane, 1), Z = coins.Position.Z + off * Slack * speed,
                Feet = LevelController.GetObjectYPos(coins.Layer),
            };
            switch (coins.GroupCurve)
            {
                case GroupCurveType.LeftOneLane: runner.ChangeLane(-1); break;
                case GroupCurveType.RightOneLane: runner.ChangeLane(1); break;
                // The second change is tried only when the first returns true.
                case GroupCurveType.LeftTwoLanes: _ = runner.ChangeLane(-1) && runner.ChangeLane(-1); break;
                case GroupCurveType.RightTwoLanes: _ = runner.ChangeLane(1) && runner.ChangeLane(1); break;
                case GroupCurveType.FullJump or GroupCurveType.JumpFirstHalf: runner.Jump(out _); break;
                // The runner comes off an edge one layer or two high.
                case GroupCurveType.JumpLastHalf: runner.Drop(LevelController.LayerHeight); break;
                case GroupCurveType.JumpDownFromH2: runner.Drop(2 * LevelController.LayerHeight); break;
            }
            if (runner.Stopped is { } wall) return wall;
        }
        return null;
    }

    /// <summary>What stops somebody who runs along a row of coins, and slides where there is a gap.</summary>
    private static RoadBox? FollowRow(Road road, in BlockInfo.LaneObject coins)
    {
        float x = LevelController.GetLaneXPos(coins.Lane, 1), feet = LevelController.GetObjectYPos(coins.Layer);
        float spacing = coins.ChildrenZBounds + coins.ChildObjectExtraOffset;
        // Half a coin behind the middle of the last one: 5 coins from z 10 with bounds 1 and extra
        // offset 2 are 3 apart and end at 10 + 0.5 + 12 = 22.5.
        float end = coins.Position.Z + coins.ChildrenZBounds / 2 + spacing * (coins.ChildObjectCount - 1);
        for (float z = coins.Position.Z; z < end; z += 0.1f)
        {
            // Feet only rise along the row: each sample starts from the height reached before, and
            // Floor ignores what is too high to step on.
            feet = Math.Max(feet, road.Floor(x, z, feet, out _));
            // A wall counts only where sliding is stopped as well, so a row may lead under a bar.
            if (road.Hit(x, z, feet, isSliding: false) is { } wall && road.Hit(x, z, feet, isSliding: true) is not null) return wall;
        }
        return null;
    }
}
